import { beilagenworte } from '../../src/chats/beilage/beilagenworte'
import type { ChatTreffer } from '../../src/chats/verlauf/typen'
import type { MediumGesendet } from '../../src/media/typen'
import { falten } from '../../src/shell/schreibweise/falten'
import { bremsen } from '../bremsen'
import { nurLesen } from '../lager/beobachten'
import { stimmeAnnehmen } from '../media/chatmedien/annehmen'
import { mediumSenden } from '../media/chatmedien/mediumSenden'
import { jetzt } from '../uhr'
import { modul, type Ruf } from '../umgebung'
import { chatwege, hochladen } from './aufrufe/chatwege'
import { beilageFuer } from './beilagen/beilagen'
import { eigenes, meinChat } from './chat'
import { nachrichtFuer } from './nachricht'
import { codePruefen } from './schloss'
import type { Chat } from './typen'
import { verlauf, verlaufNeues } from './verlauf'

const TREFFER_MAX = 100
const SUCHWORTE = 200

/** The chats between two members. */
export const chats = modul()

const meiner = (c: Ruf): Chat => meinChat(c.get('zustand'), c.get('ich'), c.req.param('id'))

chatwege(chats, {
  weg: '/me/chats/:id',
  senden: '/me/chats/:id',
  finden: meiner,
  stand: (zustand, chat, ich, wunsch) => (wunsch.nach ? verlaufNeues : verlauf)(zustand, chat, ich, wunsch),
  nachricht: nachrichtFuer,
})

/** Empties the chat for the member alone. */
chats.delete('/me/chats/:id', (c) => {
  const { chat, ich } = hier(c)
  const nun = jetzt()
  for (const nachricht of chat.nachrichten) nachricht.entferntVon[ich.id] ??= nun
  eigenes(chat, ich).geleert = nun
  // Where nobody writes any more, nothing is left to stand in the inbox.
  if (chat.ruht) eigenes(chat, ich).weg = true
  return c.json({ ok: true })
})

chats.post('/me/chats/:id/sprache', async (c) =>
  c.json<MediumGesendet>({ medium: await hochladen(c, meiner, stimmeAnnehmen, mediumSenden) }),
)

chats.get('/me/chats/:id/suche', (c) => {
  const worte = falten((c.req.query('q') ?? '').slice(0, SUCHWORTE).trim())
  bremsen(c, 'chatsuche', 300)
  const { chat, zustand, ich } = hier(c)
  codePruefen(c, chat)
  const treffer = worte
    ? nurLesen(chat).nachrichten.filter(
        ({ text, beilage, geloescht, entferntVon }) =>
          !geloescht &&
          !entferntVon[ich.id] &&
          falten(beilage ? beilagenworte(beilageFuer(zustand, ich, beilage, '')) : text).includes(worte),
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

function hier(c: Ruf<'/me/chats/:id'>) {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  return { zustand, ich, chat: meiner(c) }
}
