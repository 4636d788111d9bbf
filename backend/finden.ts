import { eintrag } from '../src/shell/eintrag'
import { Abweisung } from './Abweisung'

export function finden<T>(
  tabelle: Readonly<Record<string, T>>,
  id: unknown,
  fehler = 'Das gibt es nicht (mehr).',
): T {
  const gefunden = eintrag(tabelle, id)
  if (gefunden === undefined) throw new Abweisung(404, fehler)
  return gefunden
}
