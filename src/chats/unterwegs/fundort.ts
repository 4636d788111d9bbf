import type { Fundort } from '@/shell/ausgang/auftrag'
import { gleicht } from '@/shell/ausgang/gleiche'
import type { Nachricht } from '../typen'
import type { Vorschau } from './vorschau'

/** Where a new message shows once it has arrived: in its chat, among those of the member's with its words or of its kind. */
export function fundort(chat: string, bild: Vorschau, nachrichten?: readonly Nachricht[]): Fundort {
  const wie = { von_mir: true, ...merkmal(bild) }
  const frueher = nachrichten?.filter((eine) => gleicht(eine, wie)).map(({ id }) => id)
  return { weg: chat, liste: 'nachrichten', wie, frueher }
}

function merkmal({ text, medium, beilage }: Vorschau): object {
  if (beilage) return { beilage: { art: beilage.art } }
  if (!medium) return { text }
  const { art, album } = medium
  return { medium: { art, ...(album && { album }) } }
}
