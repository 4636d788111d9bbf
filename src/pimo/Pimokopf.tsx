import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Rund } from '@/shell/kit/bild/Rund'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Kopfzeile } from '@/shell/kit/seite/Kopfzeile'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGross } from '@/shell/useGross'

interface Props {
  titel?: string
  unter?: string
  /** Pimo's voice is heard. */
  spricht?: boolean
  /** None in a tab. */
  onZurueck?: () => void
  rechts?: ReactNode
}

/** The head of a talk with Pimo. */
export function Pimokopf({ titel = 'PIMO', unter, spricht, onZurueck, rechts }: Props) {
  const gross = useGross()
  return (
    <Kopfzeile>
      {onZurueck ? (
        <KopfKnopf name="chevron-back" label={t('g.zurueck', 'Zurück')} onPress={onZurueck} />
      ) : null}
      <View
        style={[stil.rund, !onZurueck && stil.vorn, { boxShadow: `0 0 ${spricht ? 16 : 4}px ${F.korall}` }]}
      >
        <Rund name="PIMO" groesse={38} />
      </View>
      <View style={stil.worte}>
        <Schrift role="heading" groesse={17} staerke={800} numberOfLines={gross && !unter ? 2 : 1}>
          {titel}
        </Schrift>
        {unter ? (
          <Schrift art="klein" farbe="nebel" numberOfLines={gross ? 2 : 1} aria-live="polite">
            {unter}
          </Schrift>
        ) : null}
      </View>
      {rechts}
    </Kopfzeile>
  )
}

const stil = StyleSheet.create({
  rund: { borderRadius: R.pille },
  vorn: { marginLeft: RAND - ABSTAND.xs },
  worte: { flex: 1, paddingHorizontal: ABSTAND.s },
})
