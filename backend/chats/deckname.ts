import { randomInt } from 'node:crypto'
import { TARNNAMEN } from '../../src/texts/kennungen/tarnnamen'
import { nurLesen } from '../lager/beobachten'
import { ohneAvatar } from '../media/stickerBeilage'
import { versenden } from '../mitteilungen/versenden'
import { worteVergessen } from '../mitteilungen/worteVergessen'
import { inSprache } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { raumId } from './themenchat'
import type { Chat, Deckname } from './typen'
import { anonym, verbergen, verborgen, werHier } from './wer'

/** Lets a member show in a topic's chat with their profile or under an alias, in what they have written there too. */
export function sichtbarkeitSetzen(zustand: Zustand, chat: Chat, wer: string, verdeckt: boolean): void {
  if (anonym(chat, wer) === verdeckt) return
  const heisst = () => `@${werHier(zustand, chat, wer).name}`
  const inWorten = (von: string) => inSprache(zustand.mitglieder[von]?.konto.language, heisst)
  const bisher = new Map(chat.nachrichten.map(({ von }) => [von, inWorten(von)]))
  chat.decknamen ??= {}
  chat.decknamen[wer] = { ...(chat.decknamen[wer] ?? neuerDeckname(zustand, chat, wer)), an: verdeckt }

  for (const nachricht of chat.nachrichten) {
    const { von, erwaehnt, beilage } = nachricht
    if (von === wer) {
      if (verdeckt && beilage?.art === 'sticker') nachricht.beilage = ohneAvatar(beilage)
      nachricht.geaendert = jetzt()
    }
    if (!erwaehnt?.includes(wer)) continue
    nachricht.text = nachricht.text.replaceAll(bisher.get(von) ?? heisst(), () => inWorten(von))
    delete nachricht.uebersetztFuer
    nachricht.geaendert = jetzt()
    worteVergessen(zustand, nachricht.id, 'neu')
  }
  if (verdeckt) namenVergessen(zustand, chat, wer)
  else for (const vor of chat.leute) if (verborgen(zustand, chat, wer, vor)) verbergen(chat, wer, vor)
}

/** One that nobody has had here, of an animal by which the member goes nowhere else: two rooms can't be compared. */
function neuerDeckname(zustand: Zustand, { decknamen = {} }: Chat, wer: string): Deckname {
  const woanders = Object.values(nurLesen(zustand.chats.chats)).map((chat) => chat.decknamen?.[wer]?.tier)
  const freie = TARNNAMEN.filter((tier) => !woanders.includes(tier))
  const naechste = (freie.length ? freie : TARNNAMEN).map((tier) => {
    const nummern = Object.values(decknamen).flatMap((einer) => (einer.tier === tier ? einer.nr : []))
    return { tier, nr: Math.max(0, ...nummern) + 1 }
  })
  const kleinste = Math.min(...naechste.map(({ nr }) => nr))
  const moegliche = naechste.filter(({ nr }) => nr === kleinste)
  return { ...(moegliche[randomInt(moegliche.length)] ?? { tier: TARNNAMEN[0], nr: kleinste }), an: true }
}

/** Notifications from before the switch no longer say who it was. */
function namenVergessen(zustand: Zustand, chat: Chat, wer: string): void {
  const { mitteilungen } = zustand
  for (const [nummer, { daten, ...eine }] of Object.entries(nurLesen(mitteilungen))) {
    const diese = eine.wer === wer && daten.raum === raumId(chat) ? mitteilungen[nummer] : undefined
    if (!diese) continue
    diese.text = ''
    if (diese.raus !== undefined && !diese.vorbei) versenden(zustand, nummer, diese, true)
  }
}
