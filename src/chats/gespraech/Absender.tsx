import { StyleSheet, Text } from 'react-native'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Nachricht } from '../typen'

/** Who wrote a message. Between two, side and colour tell it to the eye: then the screen reader alone says it. */
export function Absender({ von, sichtbar }: { von: Nachricht; sichtbar: boolean }) {
  const { von_mir, name, anonym } = von
  return (
    <Text
      numberOfLines={1}
      style={sichtbar ? [stil.name, { color: anonym ? F.nebel : F.korall }] : stil.verborgen}
    >
      {von_mir ? t('gc.du', 'Du') : name}
    </Text>
  )
}

const stil = StyleSheet.create({
  name: { marginBottom: 2, marginHorizontal: 4, fontSize: 13, fontWeight: '700' },
  verborgen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
})
