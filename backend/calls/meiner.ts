import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { t } from '../texte'
import type { Ruf } from '../umgebung'
import type { Anruf } from './typen'

export const keiner = () => new Abweisung(404, t('abw.anruf_weg', 'Diesen Anruf gibt es nicht mehr.'))

/** A call of two of the member's, running or over. */
export function meiner(c: Ruf<`${string}/:id/${string}`>): Anruf {
  const { calls } = c.get('zustand')
  const id = c.req.param('id')
  const anruf = eintrag(calls.laufend, id) ?? eintrag(calls.anrufe, id)
  if (anruf?.von !== c.get('ich').id && anruf?.an !== c.get('ich').id) throw keiner()
  return anruf
}
