import { StyleSheet, View } from 'react-native'
import { SprachNachricht } from '@/media/sprache/SprachNachricht'
import { useBlase } from '@/shell/aussehen/useBlase'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Worte } from '../gespraech/Worte'
import { useHier } from '../hier'
import type { BildProps } from './Ansicht'

/** A voice message, and what it says once the member has asked for it in writing. */
export function SpracheBild({ nachricht: { medium, von_mir }, onLongPress }: BildProps) {
  const { melden } = useHier()
  const farben = useBlase(von_mir)
  if (!medium) return null
  const { abschrift } = medium
  return (
    <>
      <SprachNachricht md={medium} vonMir={von_mir} onFehler={melden} onLongPress={onLongPress} />
      {abschrift ? (
        <View style={[stil.abschrift, { borderTopColor: farben.linie }]}>
          <Schrift art="klein" staerke={600} farbe={farben.neben}>
            📝 {t('gc.als_text', 'Als Text')}
          </Schrift>
          {abschrift.kurz ? (
            <Worte vonMir={von_mir} staerke={700}>
              {t('gc.abschrift_kurz', 'Kurz:')} {abschrift.kurz}
            </Worte>
          ) : null}
          <Worte vonMir={von_mir}>{abschrift.text}</Worte>
        </View>
      ) : null}
    </>
  )
}

const stil = StyleSheet.create({
  abschrift: { gap: ABSTAND.xs, paddingTop: ABSTAND.s, borderTopWidth: 1 },
})
