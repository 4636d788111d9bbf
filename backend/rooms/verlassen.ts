import { hinausgehen } from '../chats/dabei'
import { leeren } from '../chats/nachricht'
import { erlebnisVon, themenchat, themenchats } from '../chats/themenchat'
import type { Chat } from '../chats/typen'
import { anonym } from '../chats/wer'
import { eventchatId } from '../experiences/eventchat'
import { laeuft } from '../experiences/sichtbar'
import { unterwegsVergessen } from '../experiences/unterwegs/vergessen'
import { nurLesen } from '../lager/beobachten'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { angekreuzte } from './angekreuzt'
import { planungVergessen } from './planen/spuren'
import { alleRunden } from './runden/runde'
import { rundeVerlassen } from './runden/verlassen'
import { themaVon } from './themen'
import { regionVon } from './themenraum'

/** The member is out of the topic and its chat. What they have written stays, as they showed when they wrote it. */
export function themaVerlassen(zustand: Zustand, wer: string, raum: string): void {
  delete zustand.rooms.themen[wer]?.[raum]
  const deck = zustand.discover.decks[wer]
  if (deck?.privat.includes(raum)) deck.privat = deck.privat.filter((einer) => einer !== raum)
  const chat = themenchat(zustand, wer, raum)
  if (chat) hinausgehen(chat, wer)
  // In its rooms too one speaks of what it protects, and after its events.
  if (themaVon(raum)?.schutz) {
    for (const eine of rundenMit(zustand, wer, raum)) rundeVerlassen(zustand, eine, wer)
    for (const eventchat of vergangeneIn(zustand, raum))
      if (eventchat.leute.includes(wer)) hinausgehen(eventchat, wer)
  }
}

/** In a topic one talks with those of one's own region: whoever has moved is out of the chats of the old one. */
export function umgezogen(zustand: Zustand, wer: string): void {
  const region = regionVon(zustand, wer)
  for (const raum of region ? angekreuzte(zustand, wer) : []) {
    const chat = themenchat(zustand, wer, raum)
    if (chat && chat.region !== region) hinausgehen(chat, wer)
  }
}

/** What is still to come ends by itself. */
const vergangeneIn = (zustand: Zustand, raum: string): Chat[] =>
  Object.entries(nurLesen(zustand.experiences.erlebnisse)).flatMap(([id, eines]) =>
    eines.raum === raum && !laeuft(eines) ? (zustand.chats.chats[eventchatId(id)] ?? []) : [],
  )

const rundenIn = (zustand: Zustand, raum: string): Chat[] =>
  alleRunden(zustand).flatMap(({ id, raum: thema }) =>
    thema === raum ? (zustand.chats.chats[id] ?? []) : [],
  )

const rundenMit = (zustand: Zustand, wer: string, raum: string): Chat[] =>
  rundenIn(zustand, raum).filter(({ leute }) => leute.includes(wer))

/** Nothing of the member's stays in the topic: not even that they once wrote there. */
export function themaVergessen(zustand: Zustand, wer: string, raum: string): void {
  themaVerlassen(zustand, wer, raum)
  for (const chat of [...themenchats(zustand, raum), ...rundenIn(zustand, raum)]) {
    spurenTilgen(zustand, chat, wer)
    planungVergessen(zustand, chat.id, wer)
  }
}

function spurenTilgen(zustand: Zustand, chat: Chat, wer: string): void {
  for (const nachricht of chat.nachrichten) {
    if (nachricht.von === wer) {
      leeren(zustand, chat, nachricht)
      for (const anderer of chat.leute) nachricht.entferntVon[anderer] ??= jetzt()
    } else if (nachricht.reaktionen[wer]) {
      delete nachricht.reaktionen[wer]
      nachricht.geaendert = jetzt()
    }
  }
  delete chat.decknamen?.[wer]
}

/**
 * Before two accounts become one: it is in one chat of each topic, and where only one of them wrote under an alias
 * nobody reads from the words of the other who that was.
 */
export function themenchatsVereinen(zustand: Zustand, geht: string, bleibt: string): void {
  for (const chat of Object.values(zustand.chats.chats)) {
    const verraten = chat.decknamen && anonym(chat, geht) !== anonym(chat, bleibt)
    if (verraten && [geht, bleibt].every((wer) => warHier(chat, wer))) {
      spurenTilgen(zustand, chat, geht)
      if (chat.art === 'event') unterwegsVergessen(zustand, erlebnisVon(chat), geht)
    }
    if (chat.art !== 'thema') continue
    const meiner = themenchat(zustand, bleibt, chat.raum)
    if (meiner && meiner.id !== chat.id && chat.leute.includes(geht)) hinausgehen(chat, geht)
  }
}

const warHier = ({ leute, nachrichten }: Chat, wer: string): boolean =>
  leute.includes(wer) || nachrichten.some(({ von }) => von === wer)
