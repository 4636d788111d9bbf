import type { Nachricht } from '../../../src/chats/typen'
import type { ChatTreffer, ChatVerlauf } from '../../../src/chats/verlauf/typen'
import { falten } from '../../../src/shell/schreibweise/falten'
import { Abweisung } from '../../Abweisung'
import { finden } from '../../finden'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import { bescheidGeben } from '../bescheid'
import { nachrichtFuer, senden } from '../nachricht'
import { selfiePruefen } from '../schreiben/selfieFehlt'
import { sendenPruefen } from '../schreiben/sendenPruefen'
import { sendungPruefen } from '../schreiben/textPruefen'
import { wunschVon } from '../seite'
import { verlauf } from '../verlauf'
import { alsChat, anfrageVerlauf, annehmen, ersteNachricht, meineAnfrage, mitgeben } from './anfrage'

/** Requests to write. To the two each is a chat already, with an id of its own until it is accepted. */
export const anfragen = modul()

anfragen.get('/me/chats/:id{anf_[^/]+}', (c) => {
  const { zustand, ich, anfrage } = hier(c)
  if (anfrage.chat) {
    const chat = finden(zustand.chats.chats, anfrage.chat)
    return c.json<ChatVerlauf>({ ...verlauf(zustand, chat, ich, wunschVon(c)), match_id: chat.id })
  }
  if (anfrage.an === ich.id && !wunschVon(c).ungesehen) anfrage.gesehen = true
  return c.json(anfrageVerlauf(zustand, anfrage, ich))
})

/** One message is all that there is to find. */
anfragen.get('/me/chats/:id{anf_[^/]+}/suche', (c) => {
  const { zustand, ich, anfrage } = hier(c)
  const worte = falten(c.req.query('q')?.trim() ?? '')
  const { nachrichten } = anfrageVerlauf(zustand, anfrage, ich)
  return c.json<ChatTreffer>({
    treffer: nachrichten?.filter(({ text = '' }) => worte && falten(text).includes(worte)),
  })
})

/** Whoever was asked accepts by answering; whoever asked has one message, which travels with the request. */
anfragen.post('/me/chats/:id{anf_[^/]+}', async (c) => {
  const { zustand, ich, anfrage } = hier(c)
  const neu = sendungPruefen(await koerper(c))
  selfiePruefen(zustand, alsChat(anfrage), ich)
  sendenPruefen(c)
  if (anfrage.chat || anfrage.an === ich.id) {
    const chat = anfrage.chat ? finden(zustand.chats.chats, anfrage.chat) : annehmen(zustand, anfrage)
    return c.json<Nachricht>(nachrichtFuer(zustand, chat, ich, senden(zustand, chat, ich.id, neu)))
  }
  mitgeben(zustand, ich, anfrage, neu)
  return c.json(ersteNachricht(anfrage, ich))
})

/** Deletes the words that came with it for the member alone. */
anfragen.delete('/me/chats/:id{anf_[^/]+}', (c) => {
  const { ich, anfrage } = hier(c)
  anfrage.geleertVon = [...new Set([...(anfrage.geleertVon ?? []), ich.id])]
  return c.json({ ok: true })
})

anfragen.post('/me/direkt-anfrage/:id/annehmen', (c) => {
  const { zustand, ich, anfrage } = anMich(c)
  if (anfrage.chat) return c.json({ match_id: anfrage.chat })
  const chat = annehmen(zustand, anfrage)
  const worte = () =>
    t('push.anfrage_ja', '{name} hat deine Anfrage angenommen.', { name: ich.konto.display_name })
  bescheidGeben(zustand, chat, { von: ich.id, an: anfrage.von }, 'match', worte)
  return c.json({ match_id: chat.id })
})

anfragen.post('/me/direkt-anfrage/:id/ablehnen', (c) => {
  const { anfrage } = anMich(c)
  if (anfrage.chat)
    throw new Abweisung(409, t('abw.anfrage_schon', 'Diese Anfrage hast du schon angenommen.'))
  anfrage.stand = 'abgelehnt'
  return c.json({ ok: true })
})

/** The call's request, named by its own id or by that of its chat. */
function hier(c: Ruf<'/:id'>) {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  return { zustand, ich, anfrage: meineAnfrage(zustand, ich, c.req.param('id').replace(/^anf_/, '')) }
}

function anMich(c: Ruf<'/:id'>) {
  const hierher = hier(c)
  if (hierher.anfrage.an !== hierher.ich.id)
    throw new Abweisung(403, t('abw.anfrage_fremd', 'Das entscheidet, wer gefragt wurde.'))
  return hierher
}
