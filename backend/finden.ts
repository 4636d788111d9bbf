import { Abweisung } from './Abweisung'

type Tabelle<T> = Record<string, T>

/** An entry by an id from outside, which may be the name of something every object has. */
export const eintrag = <T>(tabelle: Tabelle<T>, id: unknown): T | undefined =>
  typeof id === 'string' && Object.hasOwn(tabelle, id) ? tabelle[id] : undefined

export function finden<T>(tabelle: Tabelle<T>, id: unknown, fehler = 'Das gibt es nicht (mehr).'): T {
  const gefunden = eintrag(tabelle, id)
  if (gefunden === undefined) throw new Abweisung(404, fehler)
  return gefunden
}
