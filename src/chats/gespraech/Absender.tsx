import { StyleSheet } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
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
      // The page's own colour: it shows only where the chat has a background.
      style={sichtbar ? [stil.name, { backgroundColor: F.nacht }] : stil.verborgen}
    >
      {von_mir ? t('gc.du', 'Du') : name}
    </Schrift>
  )
}

const stil = StyleSheet.create({
  name: {
    alignSelf: 'flex-start',
    marginBottom: 2,
    paddingHorizontal: ABSTAND.s,
    borderRadius: R.klein,
    overflow: 'hidden',
  },
  // Cut off, each would be painted by itself.
  verborgen: { position: 'absolute', width: 1, height: 1, overflow: 'visible', color: 'transparent' },
})
