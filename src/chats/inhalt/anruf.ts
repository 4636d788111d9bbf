import { anrufTitel } from './anrufText'
import type { Inhalt } from './Inhalt'

export const anruf: Inhalt = {
  in: ({ anruf }) => anruf !== undefined,
  worte: ({ anruf }) => (anruf ? anrufTitel(anruf) : ''),
}
