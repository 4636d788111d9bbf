import type { Erwaehnbare } from '../../src/chats/typen'
import type { Kundenraum } from '../../src/rooms/typen'
import { chatwege } from '../chats/aufrufe/chatwege'
import { nachrichtenwege } from '../chats/aufrufe/nachrichtenwege'
import { blockiert, meinChat, sichtbare } from '../chats/chat'
import type { Chat } from '../chats/typen'
import { werHier } from '../chats/wer'
import type { Mitglied } from '../mitglied'
import { type Anfrage, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { raumchat, raumnachricht } from './raumchat'

/** The chats of rooms and of groups of friends. */
export const raumchats = modul()

const istRaum = ({ art }: Pick<Chat, 'art'>): boolean => art === 'thema' || art === 'gruppe'

const meiner = (c: Anfrage): Chat => meinChat(c.get('zustand'), c.get('ich'), c.req.param('raum'), istRaum)

chatwege(raumchats, {
  weg: '/me/raumchats/:raum',
  senden: '/me/raumchats/:raum/senden',
  finden: meiner,
  stand: raumchat,
  nachricht: raumnachricht,
  antwortetGanz: true,
  erwaehnt: (zustand, chat, ich, text, gewaehlt) =>
    erwaehnbar(zustand, chat, ich)
      .filter(({ nr, name }) => Array.isArray(gewaehlt) && gewaehlt.includes(nr) && text.includes(`@${name}`))
      .map(({ wer }) => wer),
})

nachrichtenwege(raumchats, {
  weg: '/me/raumchats/:raum/nachrichten/:nachricht',
  reaktion: '/me/raumchats/:raum/reaktion',
  melden: '/me/raumchats/:raum/melden',
  finden(c, id) {
    const chat = meiner(c)
    return { chat, nachricht: sichtbare(chat, c.get('ich').id, id) }
  },
})

raumchats.get('/me/raumchats/:raum/erwaehnbar', (c) => {
  const leute = erwaehnbar(c.get('zustand'), meiner(c), c.get('ich'))
  return c.json<Erwaehnbare>({ leute: leute.map(({ name, nr }) => ({ name, nr })) })
})

raumchats.get('/me/kunden-raeume/:nummer', (c) => {
  const chat = meinChat(c.get('zustand'), c.get('ich'), `k_${c.req.param('nummer')}`, istRaum)
  const { name = '', leute, art } = chat
  return c.json<Kundenraum>({ name, mitglieder: leute.length, drin: true, gruppe: art === 'gruppe' })
})

/** The others, numbered in the order in which they came. */
const erwaehnbar = (zustand: Zustand, chat: Chat, ich: Mitglied) =>
  chat.leute
    .map((wer, nr) => ({ wer, nr, name: werHier(zustand, chat, wer).name }))
    .filter(({ wer }) => wer !== ich.id && !blockiert(zustand, ich.id, wer))
