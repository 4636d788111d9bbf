import { StyleSheet, View } from 'react-native'
import { Knopf } from '@/shell/kit/Knopf'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'

/** The short way to rooms that fit, and to one of the member's own. */
export function Wege() {
  const { an } = useFunktionen()
  const gehen = useGehen()
  const absicht = an('absicht')
  const neu = an('kunden_raeume')
  if (!absicht && !neu) return null
  return (
    <View style={stil.reihe}>
      {absicht && (
        <Knopf klein titel={t('ui.absicht_titel', 'Was möchtest du?')} onPress={() => gehen('/absicht')} />
      )}
      {neu && (
        <Knopf klein leise titel={t('ui.neu_raum', 'Raum eröffnen')} onPress={() => gehen('/raum-neu')} />
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  reihe: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: ABSTAND.s,
    paddingHorizontal: RAND,
    paddingTop: ABSTAND.m,
  },
})
