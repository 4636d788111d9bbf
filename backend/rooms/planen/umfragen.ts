import { RAUMUMFRAGE_STUNDEN } from '../../../src/rooms/grenzen'
import type { Raumumfrage, Raumumfragen } from '../../../src/rooms/raum/planen/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { abstimmen, umfrageLesen, umfrageStand } from '../../chats/beilagen/umfrageBeilage'
import { mitmachenPruefen, schreibenPruefen } from '../../chats/chat'
import type { Umfrage } from '../../chats/typen'
import { nameVon, verborgen } from '../../chats/wer'
import { finden } from '../../finden'
import { neueId } from '../../kennung'
import { verzeichnis } from '../../lager/verzeichnis'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { planraum } from '../runden/runde'
import { ansagen } from './ansagen'

const JE_TAG = 20

/** What a room votes about; nobody sees the result before the end. */
export const umfragen = modul()

const imRaum = verzeichnis<Umfrage>(({ chat }) => chat)

umfragen.get('/me/kunden-raeume/:nummer/umfragen', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const chat = planraum(c, c.req.param('nummer'))
  const alle = imRaum(zustand.planen.umfragen, chat.id)
    .filter(([, { von }]) => !verborgen(zustand, chat, von, ich))
    .sort(([, a], [, b]) => b.endet - a.endet)
    .map(([id, umfrage]): Raumumfrage => umfrageStand(id, umfrage, ich))
  return c.json<Raumumfragen>({
    laufend: alle.filter(({ status }) => status === 'offen').reverse(),
    archiv: alle.filter(({ status }) => status !== 'offen'),
  })
})

umfragen.post('/me/kunden-raeume/:nummer/umfragen', async (c) => {
  const felder = await koerper<Record<string, unknown>>(c)
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const chat = planraum(c, c.req.param('nummer'))
  schreibenPruefen(zustand, chat, ich)
  const umfrage = { ...umfrageLesen(felder, RAUMUMFRAGE_STUNDEN), chat: chat.id, von: ich.id, stimmen: {} }
  bremsen(c, 'raumumfrage', JE_TAG, TAG)
  const id = neueId()
  zustand.planen.umfragen[id] = umfrage
  const an = chat.leute.filter((wer) => wer !== ich.id && !verborgen(zustand, chat, ich.id, wer))
  ansagen(zustand, chat, { von: ich.id, an }, () =>
    t('push.raumumfrage', '{name} fragt: {frage}', { name: nameVon(zustand, ich.id), frage: umfrage.frage }),
  )
  return c.json({ id })
})

umfragen.post('/me/kunden-raeume/:nummer/umfragen/:id/stimme', async (c) => {
  const { antwort_id } = await koerper<{ antwort_id: string }>(c)
  const [zustand, ich, id] = [c.get('zustand'), c.get('ich'), c.req.param('id')]
  const chat = planraum(c, c.req.param('nummer'))
  const umfrage = finden(zustand.planen.umfragen, id)
  if (umfrage.chat !== chat.id || verborgen(zustand, chat, umfrage.von, ich.id)) {
    throw new Abweisung(404, t('abw.fehlt', 'Das gibt es nicht (mehr).'))
  }
  mitmachenPruefen(zustand, chat, ich)
  abstimmen(umfrage, ich.id, antwort_id)
  return c.json<Raumumfrage>(umfrageStand(id, umfrage, ich.id))
})
