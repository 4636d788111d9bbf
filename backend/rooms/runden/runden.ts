import type { Kundenraeume, Kundenraum } from '../../../src/rooms/typen'
import { raumnummer } from '../../../src/shell/eigenerRaum'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { hineinlassen } from '../../chats/dabei'
import { belegVon } from '../../chats/meldungen/belegVon'
import { melden } from '../../chats/meldungen/melden'
import { gesperrt, schlossPruefen } from '../../chats/schloss'
import type { Chat } from '../../chats/typen'
import { text, wahr } from '../../lesen'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import { gastgebernamen, kundenraum, rundenzeile } from './kundenraum'
import {
  alleRunden,
  dabei,
  diese,
  gastgeberVon,
  haelt,
  istGeladen,
  meine,
  rolleVon,
  rundeAendern,
  rundeVon,
  stehtOffen,
  themaFehlt,
} from './runde'
import { hinausschicken, rundeVerlassen } from './verlassen'

/** So many of the latest messages stand for a room that is reported. */
const LETZTE = 20

/** The rooms that members have opened, and groups of friends. */
export const runden = modul()

const antworten = (c: Ruf, chat: Chat) => c.json<Kundenraum>(kundenraum(c.get('zustand'), chat, c.get('ich')))

runden.get('/me/kunden-raeume', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const alle = alleRunden(zustand)
  const andere = alle.filter((chat) => !chat.leute.includes(ich) && stehtOffen(zustand, chat, ich))
  const geladen = (chat: (typeof andere)[number]) => istGeladen(zustand, chat, ich)
  return c.json<Kundenraeume>({
    einladungen: andere.filter(geladen).map((chat) => ({
      id: raumnummer(chat.id) ?? chat.id,
      name: chat.name ?? '',
      thema: chat.raum ?? '',
      gastgeber: gastgebernamen(zustand, chat, ich),
    })),
    meine: alle
      .filter((chat) => chat.leute.includes(ich) && !gesperrt(c, chat))
      .map((chat) => rundenzeile(zustand, chat, ich)),
    offen: andere.filter((chat) => !geladen(chat)).map((chat) => rundenzeile(zustand, chat, ich)),
  })
})

runden.get('/me/kunden-raeume/:nummer', (c) => {
  const chat = diese(c, c.req.param('nummer'))
  schlossPruefen(c, chat)
  return antworten(c, chat)
})

runden.post('/me/kunden-raeume/:nummer/beitreten', async (c) => {
  const { token } = await koerper<{ token: string }>(c)
  // Else a link could be guessed.
  bremsen(c, 'raum beitreten', 60)
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const chat = diese(c, c.req.param('nummer'), text(token))
  if (chat.leute.includes(ich)) return c.json({ ok: true })
  if (themaFehlt(zustand, chat, ich)) {
    throw new Abweisung(
      403,
      t(
        'abw.raum_geschuetzt',
        'Dieser Raum liegt in einem geschützten Thema. Öffne zuerst unter «Räume» das Thema selbst.',
      ),
    )
  }
  hineinlassen(zustand, chat, ich)
  const runde = rundeAendern(zustand, chat)
  delete runde.eingeladen[ich]
  delete runde.entfernt[ich]
  return c.json({ ok: true })
})

runden.post('/me/kunden-raeume/:nummer/archivieren', (c) => {
  const chat = meine(c, c.req.param('nummer'), 'gastgeber')
  rundeAendern(c.get('zustand'), chat).archiviert = true
  return c.json({ ok: true })
})

runden.post('/me/kunden-raeume/:nummer/verlassen', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const chat = dabei(c, c.req.param('nummer'))
  if (haelt(zustand, chat, ich) && chat.leute.length > 1) {
    throw new Abweisung(409, t('abw.gastgeber_bleibt', 'Du leitest diesen Raum. Archiviere ihn stattdessen.'))
  }
  rundeVerlassen(zustand, chat, ich)
  return c.json({ ok: true })
})

runden.post('/me/kunden-raeume/:nummer/melden', async (c) => {
  const { grund, text: worte } = await koerper<{ grund: string; text: string }>(c)
  const zustand = c.get('zustand')
  const chat = diese(c, c.req.param('nummer'))
  const [gastgeber = ''] = gastgeberVon(zustand, chat)
  const { beschreibung } = rundeVon(zustand, chat)
  const gesagt = chat.leute.includes(c.get('ich').id) ? chat.nachrichten.slice(-LETZTE) : []
  // Who leads it tells of their room, not of themselves.
  melden(c, gastgeber === c.get('ich').id ? '' : gastgeber, grund, worte, {
    belege: [
      { at: chat.seit, worte: [chat.name, beschreibung].filter(Boolean).join(': ') },
      ...gesagt.filter(({ geloescht }) => !geloescht).map((eine) => belegVon(zustand, eine)),
    ],
    chat: chat.id,
  })
  return c.json({ ok: true })
})

runden.post('/me/kunden-raeume/:nummer/rolle', async (c) => {
  const { user_id, rolle } = await koerper<{ user_id: string; rolle: string }>(c)
  const zustand = c.get('zustand')
  const chat = meine(c, c.req.param('nummer'), 'gastgeber')
  const wer = anderer(c, chat, user_id)
  if (rolle !== 'cogastgeber' && rolle !== 'mitglied') throw nichtHier()
  const uebrige = gastgeberVon(zustand, chat).filter((einer) => einer !== wer)
  rundeAendern(zustand, chat).gastgeber = rolle === 'cogastgeber' ? [...uebrige, wer] : uebrige
  return c.json({ ok: true })
})

runden.post('/me/kunden-raeume/:nummer/entfernen', async (c) => {
  const { user_id } = await koerper<{ user_id: string }>(c)
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const chat = ich.teamrolle ? dabei(c, c.req.param('nummer')) : meine(c, c.req.param('nummer'))
  const wer = anderer(c, chat, user_id)
  if (rolleVon(zustand, chat, wer) === 'gastgeber') {
    throw new Abweisung(403, t('abw.gastgeber_fest', 'Wer den Raum leitet, lässt sich nicht entfernen.'))
  }
  hinausschicken(zustand, chat, wer)
  return c.json({ ok: true })
})

runden.put('/me/kunden-raeume/:nummer/kanal', async (c) => {
  const { an } = await koerper<{ an: boolean }>(c)
  const chat = meine(c, c.req.param('nummer'), 'gastgeber')
  rundeAendern(c.get('zustand'), chat).kanal = wahr(an)
  return antworten(c, chat)
})

/** Somebody else who belongs to it. */
function anderer(c: Ruf, { leute }: Pick<Chat, 'leute'>, id: unknown): string {
  const wer = text(id)
  if (wer === c.get('ich').id) throw new Abweisung(400, t('abw.nur_andere', 'Das geht nur bei anderen.'))
  if (leute.includes(wer)) return wer
  throw new Abweisung(404, t('abw.person_weg', 'Diese Person gibt es hier nicht (mehr).'))
}

const nichtHier = () => new Abweisung(400, t('abw.unlesbar', 'Diese Angabe können wir so nicht lesen.'))
