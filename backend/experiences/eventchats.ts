import { chatwege } from '../chats/aufrufe/chatwege'
import { nachrichtenwege } from '../chats/aufrufe/nachrichtenwege'
import { meinChat, sichtbare } from '../chats/chat'
import type { Chat } from '../chats/typen'
import { raumchat, raumnachricht } from '../rooms/raumchat'
import { modul, type Ruf } from '../umgebung'
import { eventchatAngleichen, eventchatId } from './eventchat'
import { hier } from './hier'

/** Where those who take part in an experience talk. */
export const eventchats = modul()

function meiner(c: Ruf): Chat {
  const { zustand, id, eines } = hier(c as Ruf<'/me/erlebnisse/:id'>)
  // Of one long past nobody keeps an eye on who belongs there.
  eventchatAngleichen(zustand, id, eines)
  return meinChat(zustand, c.get('ich'), eventchatId(id), ({ art }) => art === 'event')
}

chatwege(eventchats, {
  weg: '/me/erlebnisse/:id/chat',
  senden: '/me/erlebnisse/:id/chat',
  finden: meiner,
  stand: raumchat,
  nachricht: raumnachricht,
  antwortetGanz: true,
  schlicht: true,
})

nachrichtenwege(eventchats, {
  reaktion: '/me/erlebnisse/:id/chat/reaktion',
  melden: '/me/erlebnisse/:id/chat/melden',
  finden(c, id) {
    const chat = meiner(c)
    return { chat, nachricht: sichtbare(chat, c.get('ich').id, id) }
  },
})
