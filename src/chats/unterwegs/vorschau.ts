import type { Nachricht, NachrichtId, Zitiert } from '../typen'

/** What stands in the talk for a message on its way: a new one, or by its `id` the new words of an old one. */
export interface Vorschau extends Pick<Nachricht, 'text' | 'antwort' | 'beilage' | 'medium'> {
  id?: NachrichtId
}

interface Neu extends Omit<Vorschau, 'id' | 'antwort' | 'text'> {
  text?: string
  antwortAuf?: Nachricht
}

/** A new message before the back end has made a record of it. */
export const vorschau = ({ text = '', antwortAuf, ...rest }: Neu): Vorschau => ({
  text,
  ...rest,
  ...(antwortAuf && { antwort: zitiert(antwortAuf) }),
})

const zitiert = ({ von_mir, name, text, medium, beilage }: Nachricht): Zitiert => ({
  von_mir,
  name,
  text,
  medium: Boolean(medium),
  beilage,
})
