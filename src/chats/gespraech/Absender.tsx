import { StyleSheet } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Nachricht } from '../typen'

/** Who wrote a message. Between two, side and colour tell it to the eye: then the screen reader alone says it. */
export function Absender({ von, sichtbar }: { von: Nachricht; sichtbar: boolean }) {
  const { von_mir, name, anonym } = von
  return (
    <Schrift
      art="neben"
      staerke={700}
      numberOfLines={1}
      farbe={anonym ? 'nebel' : 'korall'}
      style={sichtbar ? stil.name : stil.verborgen}
    >
      {von_mir ? t('gc.du', 'Du') : name}
    </Schrift>
  )
}

const stil = StyleSheet.create({
  name: { marginBottom: 2, marginHorizontal: ABSTAND.xs },
  verborgen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
})
