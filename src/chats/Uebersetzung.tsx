/*
 * Adds the translation to a bubble below a thin line, or nothing when there is none in the app's
 * current language.
 */
import { StyleSheet, Text } from 'react-native'
import { sprache } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Nachricht } from './typen'

/** A message's words in the member's language, once they have asked for them. */
export function Uebersetzung({ nachricht, fontSize }: { nachricht: Nachricht; fontSize: number }) {
  const { von_mir, geloescht, uebersetzungen } = nachricht
  // A deleted message gives false, a missing language undefined: both end in null below, as does
  // an empty text.
  const worte = !geloescht && uebersetzungen?.[sprache]
  if (!worte) return null
  const farben = von_mir
    ? { color: '#fff', borderTopColor: 'rgba(255,255,255,.4)' }
    : { color: F.milch, borderTopColor: F.linie }
  return <Text style={[stil.worte, farben, { fontSize }]}>{worte}</Text>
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
})
