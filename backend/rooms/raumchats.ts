import type { Erwaehnbare } from '../../src/chats/typen'
import type { RaumchatZeile, Sichtbarkeit } from '../../src/rooms/typen'
import { bremsen } from '../bremsen'
import { chatwege } from '../chats/aufrufe/chatwege'
import { nachrichtenwege } from '../chats/aufrufe/nachrichtenwege'
import { meinChat, sichtbare } from '../chats/chat'
import { sichtbarkeitSetzen } from '../chats/deckname'
import { themenchat } from '../chats/themenchat'
import type { Chat } from '../chats/typen'
import { ungelesene } from '../chats/ungelesen'
import { verborgen, werHier } from '../chats/wer'
import { text } from '../lesen'
import type { Mitglied } from '../mitglied'
import { koerper, modul, type Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { angekreuzte, raeumeVon } from './angekreuzt'
import { raumchat, raumnachricht } from './raumchat'
import { themaVon } from './themen'
import { chatBeitreten, draussen, schreibende, themenraum } from './themenraum'

/** The chats of rooms and of groups of friends. */
export const raumchats = modul()

const istRaum = ({ art }: Pick<Chat, 'art'>): boolean => art === 'thema' || art === 'gruppe'

function meiner(c: Ruf): Chat {
  const [zustand, ich, raum] = [c.get('zustand'), c.get('ich'), text(c.req.param('raum'))]
  // Also closed while another face leads the profile: the member stays in it, and comes back with a new selfie.
  const offen = raeumeVon(zustand, ich.id).includes(raum) && themenchat(zustand, ich.id, raum)
  if (themaVon(raum) && !offen) throw draussen(zustand, ich, raum)
  return meinChat(zustand, ich, raum, istRaum)
}

/** The chats of the member's topics, whether they have joined them or not. */
raumchats.get('/me/raumchats', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const chats = angekreuzte(zustand, ich.id).flatMap((raum): RaumchatZeile[] => {
    const chat = themenraum(zustand, ich.id, raum)
    if (!chat) return []
    const drin = chat.leute.includes(ich.id)
    const ungelesen = drin ? ungelesene(chat, ich).length : 0
    return [{ raum, drin, leute: chat.leute.length, ungelesen }]
  })
  return c.json({ chats })
})

raumchats.post('/me/raumchats/beitreten', async (c) => {
  const { raum, sichtbar } = await koerper<{ raum: string; sichtbar: Sichtbarkeit }>(c)
  bremsen(c, 'raumchat', 60)
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const chat = chatBeitreten(zustand, ich, text(raum))
  // Only who asks for it by name shows it.
  sichtbarkeitSetzen(zustand, chat, ich.id, sichtbar !== 'profil')
  return c.json({ ok: true })
})

raumchats.post('/me/raumchats/sichtbarkeit', async (c) => {
  const { raum, sichtbar } = await koerper<{ raum: string; sichtbar: Sichtbarkeit }>(c)
  bremsen(c, 'raumchat', 60)
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const chat = themenchat(zustand, ich.id, raum)
  if (!chat) throw draussen(zustand, ich, text(raum))
  sichtbarkeitSetzen(zustand, chat, ich.id, sichtbar !== 'profil')
  return c.json({ ok: true })
})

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

/** The others, by numbers of their own; in a topic's chat those who have written there. */
function erwaehnbar(zustand: Zustand, chat: Chat, ich: Mitglied) {
  const gezeigte = chat.art === 'thema' ? schreibende(chat, ich.id) : new Set(chat.leute)
  return chat.leute
    .filter((wer) => wer !== ich.id && gezeigte.has(wer) && !verborgen(zustand, chat, wer, ich.id))
    .map((wer) => ({ wer, nr: nummerVon(chat, wer), name: werHier(zustand, chat, wer).name }))
}

/** It stays with them whoever leaves: an open composer goes on using those that it has once loaded. */
function nummerVon(chat: Chat, wer: string): number {
  chat.nummern ??= {}
  const nummer = chat.nummern[wer] ?? Math.max(0, ...Object.values(chat.nummern)) + 1
  if (!chat.nummern[wer]) chat.nummern[wer] = nummer
  return nummer
}
