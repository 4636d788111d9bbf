import { eintrag } from '../src/shell/eintrag'
import { Abweisung } from './Abweisung'
import { t, type Uebersetzt } from './texte'

export function finden<T>(
  tabelle: Readonly<Record<string, T>>,
  id: unknown,
  fehler: Uebersetzt = t('abw.fehlt', 'Das gibt es nicht (mehr).'),
): T {
  const gefunden = eintrag(tabelle, id)
  if (gefunden === undefined) throw new Abweisung(404, fehler)
  return gefunden
}
