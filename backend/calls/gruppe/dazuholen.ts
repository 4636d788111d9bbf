/*
 * Turns a call of two into one of several and lets both sides find the new call. That one carries
 * the old call's id in `aus`, by which the other side looks it up and a second request adds people
 * instead of beginning another. Who is wanted is checked before anything is begun or hung up.
 */
import type { Einladbare } from '../../../src/calls/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { handyPruefen } from '../../chats/schreiben/sendenPruefen'
import { wahr } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { auflegen } from '../anruf'
import { meiner } from '../meiner'
import type { Anruf, Gruppenanruf } from '../typen'
import { einladbare, gewaehlte } from './einladbare'
import { beginnen, rufen } from './gruppenanruf'

/** Others come into a call of two, which thereby becomes one of several. */
export const dazuholen = modul()

dazuholen.get('/me/anrufe/:id/gruppe', (c) => {
  const gruppe = gewordenAus(c.get('zustand'), meiner(c))
  return c.json(gruppe ? { gruppenanruf_id: gruppe.id } : {})
})

dazuholen.get('/me/anrufe/:id/einladbar', (c) => c.json<Einladbare>(moegliche(c, meiner(c))))

dazuholen.post('/me/anrufe/:id/gruppe', async (c) => {
  // The only await here: after it the handler runs through in one go, so the second of two
  // requests finds what the first has begun.
  const { user_ids, video } = await koerper<{ user_ids: string[]; video: boolean }>(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const anruf = meiner(c)
  handyPruefen(c)
  bremsen(c, 'anruf', 60)
  const wen = gewaehlte(user_ids, moegliche(c, anruf))
  // Both may have added somebody at the same moment.
  const schon = gewordenAus(zustand, anruf)
  // auflegen ends the call of two once there is a successor, so from then on the successor's own
  // end decides.
  if (schon ? schon.ende : anruf.status !== 'angenommen') {
    throw new Abweisung(409, t('abw.anruf_beendet', 'Dieser Anruf ist schon zu Ende.'))
  }
  const gruppe = schon ?? beginnen(zustand, ich, { video: wahr(video), aus: anruf.id })
  // Only the first request moves the old call over; a later one just rings more people.
  if (!schon) {
    // The other one comes along by themselves.
    gruppe.leute[andere(anruf, ich.id)] = { status: 'klingelt', gerufen: jetzt() }
    auflegen(zustand, anruf, ich.id)
  }
  rufen(zustand, gruppe, ich, wen)
  return c.json({ id: gruppe.id })
})

const gewordenAus = ({ calls }: Zustand, { id }: Anruf): Gruppenanruf | undefined =>
  Object.values(calls.gruppenanrufe).find(({ aus }) => aus === id)

const moegliche = (c: Ruf, anruf: Anruf): Einladbare => einladbare(c, [andere(anruf, c.get('ich').id)])

const andere = ({ von, an }: Anruf, ich: string): string => (von === ich ? an : von)
