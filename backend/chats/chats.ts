import { setImmediate } from 'node:timers/promises'
import type { Nachricht } from '../../src/chats/typen'
import type { ChatTreffer } from '../../src/chats/verlauf/typen'
import type { MediumGesendet } from '../../src/media/typen'
import { falten } from '../../src/shell/schreibweise/falten'
import { bremsen } from '../bremsen'
import { nurLesen } from '../lager/beobachten'
import { zahl } from '../lesen'
import { mediumAnnehmen, stimmeAnnehmen } from '../media/chatmedien/annehmen'
import { mediumSenden } from '../media/chatmedien/mediumSenden'
import { dokumentAnnehmen, dokumentSenden } from '../media/dokumente/annehmen'
import { reihe } from '../reihe'
import { jetzt } from '../uhr'
import { type Anfrage, koerper, modul } from '../umgebung'
import { beilageLesen } from './beilagen/beilagen'
import { eigenes, meinChat, nachrichtIn, schreibenPruefen } from './chat'
import { nachrichtFuer, senden } from './nachricht'
import { schlossPruefen } from './schloss'
import { istStelle, seite, wunschVon } from './seite'
import { handyPruefen, sendenPruefen } from './sendenPruefen'
import { sendungPruefen, versandPruefen } from './textPruefen'
import { timerSetzen } from './timer'
import type { Chat } from './typen'
import { verlauf, verlaufNeues } from './verlauf'

const TREFFER_MAX = 100
const SUCHWORTE = 200
const suchende = reihe(1)

/** The chats between two members. */
export const chats = modul()

chats.get('/me/chats/:id', (c) => {
  const { chat, zustand, ich } = hier(c)
  schlossPruefen(c, chat)
  const wunsch = wunschVon(c)
  if (istStelle(wunsch))
    return c.json(seite(chat, ich, wunsch, (eine) => nachrichtFuer(zustand, chat, ich, eine)))
  return c.json((wunsch.nach ? verlaufNeues : verlauf)(zustand, chat, ich, wunsch))
})

chats.post('/me/chats/:id', async (c) => {
  const { chat, zustand, ich } = hier(c)
  const { antwort_auf, ...rest } = await koerper<{ text: string; versand: string; antwort_auf: number }>(c)
  schreibenPruefen(zustand, chat, c.get('ich'))
  sendenPruefen(c)
  const antwortAuf = nachrichtIn(chat, zahl(antwort_auf))?.id
  const neu = senden(zustand, chat, ich.id, { ...sendungPruefen(rest), antwortAuf })
  delete zustand.chats.tippt[chat.id]?.[ich.id]
  return c.json<Nachricht>(nachrichtFuer(zustand, chat, ich, neu))
})

/** Empties the chat for the member alone. */
chats.delete('/me/chats/:id', (c) => {
  const { chat, ich } = hier(c)
  const nun = jetzt()
  for (const nachricht of chat.nachrichten) nachricht.entferntVon[ich.id] ??= nun
  eigenes(chat, ich).geleert = nun
  return c.json({ ok: true })
})

chats.post('/me/chats/:id/beilage', async (c) => {
  const { chat, zustand, ich } = hier(c)
  const gesendet = await koerper<Record<string, unknown>>(c)
  schreibenPruefen(zustand, chat, c.get('ich'))
  sendenPruefen(c)
  const neu = { beilage: beilageLesen(c, chat, gesendet), versand: versandPruefen(gesendet.versand) }
  return c.json<Nachricht>(nachrichtFuer(zustand, chat, ich, senden(zustand, chat, ich.id, neu)))
})

chats.put('/me/chats/:id/timer', async (c) => {
  const { sekunden } = await koerper<{ sekunden: number }>(c)
  const { chat, zustand, ich } = hier(c)
  schreibenPruefen(zustand, chat, ich)
  sendenPruefen(c)
  timerSetzen(zustand, chat, ich, sekunden)
  return c.json({ ok: true })
})

chats.post('/me/chats/:id/medium', async (c) =>
  c.json<MediumGesendet>({ medium: await hochladen(c, mediumAnnehmen, mediumSenden) }),
)
chats.post('/me/chats/:id/sprache', async (c) =>
  c.json<MediumGesendet>({ medium: await hochladen(c, stimmeAnnehmen, mediumSenden) }),
)
chats.post('/me/chats/:id/dokument', async (c) => {
  await hochladen(c, dokumentAnnehmen, dokumentSenden)
  return c.json({ ok: true })
})

chats.get('/me/chats/:id/suche', async (c) => {
  const worte = falten((c.req.query('q') ?? '').slice(0, SUCHWORTE).trim())
  bremsen(c, 'chatsuche', 300)
  // A long chat takes its time: whoever else calls comes in between two searches.
  await suchende(c.get('ich').id, setImmediate)
  const { chat, zustand, ich } = hier(c)
  const treffer = worte
    ? nurLesen(chat).nachrichten.filter(
        ({ text, geloescht, entferntVon }) =>
          !geloescht && !entferntVon[ich.id] && falten(text).includes(worte),
      )
    : []
  return c.json<ChatTreffer>({
    treffer: treffer
      .slice(-TREFFER_MAX)
      .reverse()
      .map((nachricht) => nachrichtFuer(zustand, chat, ich, nachricht)),
  })
})

chats.post('/me/chats/:id/tippt', (c) => {
  const { chat, zustand, ich } = hier(c)
  zustand.chats.tippt[chat.id] = { ...zustand.chats.tippt[chat.id], [ich.id]: jetzt() }
  return c.json({ ok: true })
})

async function hochladen<Was, Gesendet>(
  c: Anfrage<'/me/chats/:id'>,
  annehmen: (c: Anfrage) => Promise<Was>,
  senden: (c: Anfrage, chat: Chat, was: Was) => Gesendet,
): Promise<Gesendet> {
  schreibenPruefen(hier(c).zustand, hier(c).chat, c.get('ich'))
  handyPruefen(c)
  const angenommen = await annehmen(c)
  // The other may have ended the connection while it came in.
  const { chat, zustand } = hier(c)
  schreibenPruefen(zustand, chat, c.get('ich'))
  return senden(c, chat, angenommen)
}

function hier(c: Anfrage<'/me/chats/:id'>) {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  return { zustand, ich, chat: meinChat(zustand, ich, c.req.param('id')) }
}
