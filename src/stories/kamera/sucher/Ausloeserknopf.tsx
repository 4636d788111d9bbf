import { StyleSheet, View } from 'react-native'
import { Halteknopf } from '@/platform/kamera/Halteknopf'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useNach } from '@/shell/useNach'
import { AufnahmeRing } from './AufnahmeRing'
import type { Ereignis } from './ausloeser'

const RING = 92

/** The second of two taps on what lay here before, such as the button that sends, means no photo. */
const RUHE_S = 0.5

interface Props {
  geschieht: (ereignis: Ereignis) => void
  /** How much of the longest film is there, while it films. */
  anteil?: number
}

export const Ausloeserknopf = ({ geschieht, anteil }: Props) => (
  <Halteknopf
    label={t('snap.ausloeser', 'Foto machen — halten für Video')}
    disabled={!useNach(RUHE_S)}
    onDruck={() => geschieht('druecken')}
    onLos={() => geschieht('loslassen')}
    onTipp={() => geschieht('tippen')}
    style={stil.knopf}
  >
    <View style={[stil.scheibe, anteil !== undefined && [stil.klein, { backgroundColor: F.korall }]]} />
    {anteil === undefined ? null : <AufnahmeRing anteil={Math.min(1, anteil)} groesse={RING} />}
  </Halteknopf>
)

const stil = StyleSheet.create({
  knopf: {
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  scheibe: {
    width: 74,
    height: 74,
    borderRadius: 37,
    borderWidth: 5,
    borderColor: '#fff',
    backgroundColor: '#ffffff66',
    boxShadow: '0 0 8px rgba(0,0,0,.45)',
  },
  klein: { width: 40, height: 40, borderWidth: 0 },
})
