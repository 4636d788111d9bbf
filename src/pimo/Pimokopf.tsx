import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useEinfach } from '@/shell/einfach/einfach'
import { Rund } from '@/shell/kit/bild/Rund'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Kopfzeile } from '@/shell/kit/seite/Kopfzeile'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

interface Props {
  unter: string
  /** Pimo's voice is heard. */
  spricht?: boolean
  onZurueck: () => void
  rechts?: ReactNode
}

/** The head of a talk with Pimo. */
export const Pimokopf = ({ unter, spricht, onZurueck, rechts }: Props) => (
  <Kopfzeile>
    <KopfKnopf name="chevron-back" label={t('g.zurueck', 'Zurück')} onPress={onZurueck} />
    <View style={[stil.rund, { boxShadow: `0 0 ${spricht ? 16 : 4}px ${F.korall}` }]}>
      <Rund name="PIMO" groesse={38} />
    </View>
    <View style={stil.worte}>
      <Schrift role="heading" groesse={17} staerke={800} numberOfLines={1}>
        PIMO
      </Schrift>
      <Schrift art="klein" farbe="nebel" numberOfLines={useEinfach() ? 2 : 1} aria-live="polite">
        {unter}
      </Schrift>
    </View>
    {rechts}
  </Kopfzeile>
)

const stil = StyleSheet.create({
  rund: { borderRadius: R.pille },
  worte: { flex: 1, paddingHorizontal: ABSTAND.s },
})
