import { BEARBEITEN_MS } from '../../src/chats/grenzen'
import type { Nachricht } from '../../src/chats/typen'
import { Abweisung } from '../Abweisung'
import { type Anfrage, angemeldet, koerper, modul } from '../umgebung'
import { eigenes, meinChat, meineNachricht, nachrichtIn, schreibenPruefen } from './chat'
import { nachrichtFuer, reaktionen, schreiben } from './nachricht'
import { textPruefen } from './textPruefen'
import { verlauf, verlaufNeues } from './verlauf'

/** An emoji of several code points, or the name of a picture. */
const REAKTION_MAX = 40

/** The chats between two members. */
export const chats = modul()

chats.use('/me/*', angemeldet)

chats.get('/me/chats/:id', (c) => {
  const { chat, zustand, ich } = hier(c)
  const nach = Number(c.req.query('nach') ?? 0)
  if (!nach) return c.json(verlauf(zustand, chat, ich))
  return c.json(verlaufNeues(zustand, chat, ich, nach, Number(c.req.query('stand') ?? 0)))
})

chats.post('/me/chats/:id', async (c) => {
  const { chat, zustand, ich } = hier(c)
  const { text, antwort_auf } = await koerper<{ text: string; antwort_auf: number }>(c)
  schreibenPruefen(zustand, chat, ich)
  const antwortAuf = nachrichtIn(chat, Number(antwort_auf))?.id
  const neu = schreiben(zustand, chat, ich.id, { text: textPruefen(text), antwortAuf })
  delete eigenes(chat, ich).tippt
  return c.json<Nachricht>(nachrichtFuer(chat, ich, neu))
})

chats.post('/me/chats/:id/tippt', (c) => {
  const { chat, ich } = hier(c)
  eigenes(chat, ich).tippt = Date.now()
  return c.json({ ok: true })
})

chats.patch('/me/nachrichten/:id', async (c) => {
  const ich = c.get('ich')
  const { nachricht } = meineNachricht(c.get('zustand'), ich, c.req.param('id'))
  const { text } = await koerper<{ text: string }>(c)
  if (nachricht.von !== ich.id || nachricht.geloescht) {
    throw new Abweisung(403, 'Du kannst nur deine eigenen Nachrichten bearbeiten.')
  }
  if (Date.now() - nachricht.at > BEARBEITEN_MS) {
    throw new Abweisung(403, 'Bearbeiten geht nur in den ersten 15 Minuten.')
  }
  Object.assign(nachricht, { text: textPruefen(text), bearbeitet: true, geaendert: Date.now() })
  return c.json({ text: nachricht.text, bearbeitet: true })
})

chats.post('/me/nachrichten/:id/reaktion', async (c) => {
  const ich = c.get('ich')
  const { nachricht } = meineNachricht(c.get('zustand'), ich, c.req.param('id'))
  const { emoji } = await koerper<{ emoji: string }>(c)
  if (typeof emoji !== 'string' || !emoji || emoji.length > REAKTION_MAX || nachricht.geloescht) {
    throw new Abweisung(400, 'Darauf geht diese Reaktion nicht.')
  }
  // The same one again takes it back.
  if (nachricht.reaktionen[ich.id] === emoji) delete nachricht.reaktionen[ich.id]
  else nachricht.reaktionen[ich.id] = emoji
  nachricht.geaendert = Date.now()
  return c.json({ reaktionen_n: reaktionen(nachricht, ich) })
})

function hier(c: Anfrage<'/me/chats/:id'>) {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  return { zustand, ich, chat: meinChat(zustand, ich, c.req.param('id')) }
}
