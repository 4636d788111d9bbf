import type { Nachricht, Zitiert, Zustellung } from '../../src/chats/typen'
import type { Reaktion } from '../../src/media/typen'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { empfehlungFuer } from '../discover/empfehlung'
import type { NurLesbar } from '../lager/beobachten'
import { mediumFuer } from '../media/chatmedien/mediumFuer'
import { mediumInWorten } from '../media/chatmedien/mediumInWorten'
import type { Mitglied } from '../mitglied'
import { worteVergessen } from '../mitteilungen/worteVergessen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { beilageFuer, beilageInWorten, beilageLoeschen } from './beilagen/beilagen'
import { bescheidGeben } from './bescheid'
import { nachrichtIn } from './chat'
import type { Chat, Gespeichert } from './typen'
import { verborgen, werHier } from './wer'

interface Neu {
  text?: string
  versand?: string
  antwortAuf?: number
  erwaehnt?: string[]
  beilage?: Gespeichert['beilage']
  empfohlen?: string
  medium?: Gespeichert['medium']
  weitergeleitet?: boolean
  at?: number
}

/** Puts a message into the chat, of which nobody hears. */
export function schreiben({ chats }: Zustand, chat: Chat, von: string, neu: Neu): Gespeichert {
  const at = neu.at ?? jetzt()
  const nachricht: Gespeichert = {
    id: ++chats.letzteId,
    von,
    text: '',
    ...neu,
    at,
    entferntVon: {},
    markiertVon: [],
    reaktionen: {},
    geaendert: at,
  }
  if (chat.timer && neu.beilage?.art !== 'timer') {
    nachricht.verschwindet = at + chat.timer * 1000
    chat.verschwindet = Math.min(chat.verschwindet ?? Number.POSITIVE_INFINITY, nachricht.verschwindet)
  }
  chat.nachrichten.push(nachricht)
  return nachricht
}

/** Among so many latest messages a second try finds the first. */
const NOCHMAL = 500

/** What a member has sent under this name already: they may not have heard so, and try again. */
export const schonGesendet = (chat: Chat, von: string, versand?: string): Gespeichert | undefined =>
  versand
    ? chat.nachrichten.slice(-NOCHMAL).findLast((n) => n.von === von && n.versand === versand)
    : undefined

/** Sends a message to the others in the chat, unless it is there already. */
export function senden(zustand: Zustand, chat: Chat, von: string, neu: Neu): Gespeichert {
  const schon = schonGesendet(chat, von, neu.versand)
  if (schon) return schon
  const nachricht = schreiben(zustand, chat, von, neu)
  const an: string[] = []
  for (const wer of chat.leute) {
    // In larger company a block leaves both where they are, unseen by each other.
    if (verborgen(zustand, chat, von, wer)) {
      nachricht.entferntVon[wer] = nachricht.at
      continue
    }
    if (!zustand.chats.ordnung[wer]?.archivBehalten) delete chat.je[wer]?.archiviert
    if (wer !== von) an.push(wer)
  }
  ankuendigen(zustand, chat, nachricht, an.splice(0, AUF_EINMAL))
  if (an.length) zustand.chats.spaeter[nachricht.id] = { chat: chat.id, an }
  return nachricht
}

/** So many hear of a message at once. In larger company the others follow: nobody else's call waits for them. */
const AUF_EINMAL = 50

function ankuendigen(zustand: Zustand, chat: Chat, nachricht: Gespeichert, an: readonly string[]): void {
  const { id, von, medium } = nachricht
  // What shows for seconds does not stand on a phone's screen before.
  const kurz = () => (medium?.snap ? t('snap.neu', 'Neuer Snap') : inWorten(nachricht))
  const worte = () => `${werHier(zustand, chat, von).name}: ${kurz()}`
  const art = medium?.snap ? 'snap' : 'nachricht'
  for (const wer of an) bescheidGeben(zustand, chat, { von, an: wer, nachricht: id }, art, worte)
}

/** Lets the next ones hear of it who still belong there and have not read it yet. */
export function weiterAnkuendigen(zustand: Zustand): void {
  const [id, eines] = Object.entries(zustand.chats.spaeter)[0] ?? []
  if (!id || !eines) return
  const chat = zustand.chats.chats[eines.chat]
  const nachricht = chat && nachrichtIn(chat, Number(id))
  const naechste = eines.an.slice(0, AUF_EINMAL)
  if (chat && nachricht && !nachricht.geloescht) {
    const warten = (wer: string) =>
      chat.leute.includes(wer) && !nachricht.entferntVon[wer] && (chat.je[wer]?.gelesen ?? 0) < nachricht.id
    ankuendigen(zustand, chat, nachricht, naechste.filter(warten))
  }
  if (eines.an.length > naechste.length) eines.an = eines.an.slice(AUF_EINMAL)
  else delete zustand.chats.spaeter[id]
}

/** The message as a member of the chat sees it. */
export function nachrichtFuer(
  zustand: Zustand,
  chat: NurLesbar<Chat>,
  ich: Mitglied,
  nachricht: NurLesbar<Gespeichert>,
): Nachricht {
  const { id, at, text, versand, beilage, medium, geloescht, bearbeitet, markiertVon, uebersetztFuer } =
    nachricht
  const vonMir = nachricht.von === ich.id
  const status = zustellung(nachricht)
  return {
    id,
    at: serverZeit(at),
    von_mir: vonMir,
    text,
    ...(vonMir && { status, gelesen: status === 'gelesen', versand }),
    ...(nachricht.antwortAuf && { antwort: zitiert(chat, ich, nachricht.antwortAuf) }),
    ...(beilage && {
      beilage: beilageFuer(zustand, ich, beilage, werHier(zustand, chat, nachricht.von).name),
    }),
    ...(nachricht.empfohlen && { empfehlung: empfehlungFuer(zustand, ich.id, nachricht.empfohlen) }),
    ...(medium && { medium: mediumFuer(zustand, ich.id, medium.id) }),
    ...(geloescht && { geloescht, aus_album: nachricht.ausAlbum }),
    ...(bearbeitet && { bearbeitet }),
    ...(nachricht.weitergeleitet && !geloescht && { weitergeleitet: true }),
    ...(uebersetztFuer?.[ich.id] && { uebersetzungen: uebersetztFuer[ich.id] }),
    ...(markiertVon.includes(ich.id) && { markiert: true }),
    ...(Object.keys(nachricht.reaktionen).length > 0 && {
      reaktionen_n: reaktionen(zustand, chat, nachricht, ich),
    }),
  }
}

/** Deletes it for all: that there was a message is all that stays. */
export function leeren(zustand: Zustand, chat: Chat, nachricht: Gespeichert): void {
  if (nachricht.beilage) beilageLoeschen(zustand, nachricht.beilage, chat)
  const album = nachricht.medium && zustand.media.medien[nachricht.medium.id]?.album
  if (album) nachricht.ausAlbum = album
  delete nachricht.beilage
  delete nachricht.empfohlen
  delete nachricht.medium
  delete nachricht.uebersetztFuer
  Object.assign(nachricht, {
    text: '',
    geloescht: true,
    bearbeitet: false,
    markiertVon: [],
    reaktionen: {},
    geaendert: jetzt(),
  })
  chat.fixiert = chat.fixiert.filter((id) => id !== nachricht.id)
  worteVergessen(zustand, nachricht.id, 'weg')
}

/** How far the message has come, as its author may know. */
export function zustellung({ gelesen, lesenGezeigt, zugestellt }: NurLesbar<Gespeichert>): Zustellung {
  if (gelesen && lesenGezeigt) return 'gelesen'
  return zugestellt ? 'zugestellt' : 'gesendet'
}

/** The message in one line, as a notification shows it. */
export function inWorten({ text, beilage, medium, empfohlen }: NurLesbar<Gespeichert>): string {
  if (empfohlen) return `💞 ${t('gc.empf_titel', 'Ich kenne jemanden für dich')}`
  if (medium) return [mediumInWorten(medium.art), text].filter(Boolean).join(' · ')
  return text || (beilage ? beilageInWorten(beilage) : '')
}

export function reaktionen(
  zustand: Zustand,
  chat: NurLesbar<Chat>,
  { reaktionen }: NurLesbar<Gespeichert>,
  ich: Mitglied,
): Reaktion[] {
  const je = new Map<string, Reaktion>()
  for (const [wer, emoji] of Object.entries(reaktionen)) {
    if (verborgen(zustand, chat, wer, ich.id)) continue
    const bisher = je.get(emoji) ?? { emoji, n: 0, meine: false }
    je.set(emoji, { emoji, n: bisher.n + 1, meine: bisher.meine || wer === ich.id })
  }
  return [...je.values()]
}

function zitiert(chat: NurLesbar<Chat>, ich: Mitglied, id: number): Zitiert {
  const frage = nachrichtIn(chat, id)
  const weg = !frage || frage.geloescht || Boolean(frage.entferntVon[ich.id])
  const von_mir = frage?.von === ich.id
  return weg
    ? { von_mir, text: '', weg }
    : {
        id,
        von_mir,
        text: frage.text,
        beilage: frage.beilage,
        ...(frage.medium && { medium: true }),
        ...(frage.empfohlen && { empfehlung: true }),
      }
}
