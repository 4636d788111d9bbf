import { AnrufZeile } from './AnrufZeile'
import { anrufTitel } from './anrufText'
import type { Inhalt } from './Inhalt'

export const anruf: Inhalt = {
  in: ({ anruf }) => anruf !== undefined,
  worte: ({ anruf }) => (anruf ? anrufTitel(anruf) : ''),
  Bild: ({ nachricht: { anruf } }) => (anruf ? <AnrufZeile anruf={anruf} /> : null),
  allein: true,
}
