import { Abweisung } from '../Abweisung'
import { finden } from '../finden'
import { t } from '../texte'
import type { Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { darfSehen } from './sichtbar'
import type { Ereignis } from './typen'

interface Hier {
  zustand: Zustand
  ich: string
  id: string
  eines: Ereignis
}

/** The experience that a call is about, where its member may know of it. */
export function hier(c: Ruf<'/me/erlebnisse/:id'>): Hier {
  const [zustand, ich, id] = [c.get('zustand'), c.get('ich').id, c.req.param('id')]
  const eines = finden(zustand.experiences.erlebnisse, id)
  if (!darfSehen(zustand, ich, eines)) throw weg()
  return { zustand, ich, id, eines }
}

/** The same for its host alone. */
export function meines(c: Ruf<'/me/erlebnisse/:id'>): Hier {
  const alles = hier(c)
  if (alles.eines.gastgeber === alles.ich) return alles
  throw new Abweisung(403, t('abw.nur_gastgeber', 'Das entscheidet der Gastgeber.'))
}

const weg = () => new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
