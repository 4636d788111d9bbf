import { Pressable, StyleSheet, Text } from 'react-native'
import { sprache, t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Nachricht } from './typen'

interface Props {
  nachricht: Nachricht
  fontSize: number
  onUebersetzen: (nachricht: Nachricht) => void
}

/** A message's words in the member's language, or the way to them. */
export function Uebersetzung({ nachricht, fontSize, onUebersetzen }: Props) {
  const { von_mir, text, geloescht, uebersetzungen } = nachricht
  if (geloescht) return null
  const fertig = uebersetzungen?.[sprache]
  if (fertig) {
    const farben = von_mir
      ? { color: '#fff', borderTopColor: 'rgba(255,255,255,.4)' }
      : { color: F.milch, borderTopColor: F.linie }
    return <Text style={[stil.worte, farben, { fontSize }]}>{fertig}</Text>
  }
  if (von_mir || !text) return null
  return (
    <Pressable role="button" hitSlop={14} onPress={() => onUebersetzen(nachricht)}>
      <Text style={[stil.link, { color: F.nebel, fontSize: fontSize * 0.7 }]}>
        {t('chat.uebersetzen', 'Übersetzen')}
      </Text>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  worte: {
    flexBasis: '100%',
    maxWidth: '100%',
    marginTop: 4,
    paddingTop: 6,
    borderTopWidth: 1,
    fontStyle: 'italic',
  },
  link: { textDecorationLine: 'underline' },
})
