import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import type { NurLesbar } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import { zahl } from '../lesen'
import { type Mitglied, NEUES_KONTO } from '../mitglied'
import { meinProfil } from '../profile/meinProfil'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import { sperrePruefen } from './schreiben/schreibsperre'
import { selfiePruefen } from './schreiben/selfieFehlt'
import { themenchat } from './themenchat'
import type { Chat, Eigenes, Gespeichert } from './typen'

const nichtDa = () => t('abw.chat_weg', 'Diesen Chat gibt es nicht (mehr).')

/** What two have with each other, and no company around them shares. */
export const zuZweit = ({ art }: Pick<Chat, 'art'>): boolean =>
  art === 'match' || art === 'freund' || art === 'raum'

/** A chat by its id, or by the one it had before it became one with another. */
export const chatMit = ({ chats }: Zustand, id: unknown): Chat | undefined =>
  eintrag(chats.chats, id) ?? eintrag(chats.chats, eintrag(chats.nachfolger, id))

/** Anybody else's chat is as good as none, and so is one between two after a block. */
export const findetChat = (
  zustand: Zustand,
  wer: string,
  chat: NurLesbar<Pick<Chat, 'art' | 'leute'>>,
): boolean => chat.leute.includes(wer) && !entzweit(zustand, chat)

/** A chat that this member still finds. */
export function chatFuer(zustand: Zustand, wer: string, id: unknown): Chat | undefined {
  const chat = themenchat(zustand, wer, id) ?? chatMit(zustand, id)
  return chat && findetChat(zustand, wer, chat) ? chat : undefined
}

/** The same, where it is of such a kind. */
export function meinChat(zustand: Zustand, ich: Mitglied, id: unknown, welcher = zuZweit): Chat {
  const chat = chatFuer(zustand, ich.id, id)
  if (!chat || !welcher(chat)) throw new Abweisung(404, nichtDa())
  return chat
}

/** The one chat that two have with each other. */
export function chatZuZweit({ chats }: Zustand, a: string, b: string): Chat | undefined {
  const [gefunden] = nachPaar(chats.chats, paar(a, b))
  return gefunden && chats.chats[gefunden[0]]
}

const nachPaar = verzeichnis<Chat>((chat) =>
  zuZweit(chat) && !verlassen(chat) ? paar(...chat.leute) : undefined,
)

/** Names two members, whichever comes first. */
export const paar = (...[a = '', b = '']: readonly string[]): string => (a < b ? `${a} ${b}` : `${b} ${a}`)

/** A message between the member and one other, by an id from outside, with its chat. */
export function meineNachricht(
  zustand: Zustand,
  ich: Mitglied,
  id: unknown,
): { chat: Chat; nachricht: Gespeichert } {
  for (const chat of meineChats(zustand, ich)) {
    if (!zuZweit(chat) || entzweit(zustand, chat)) continue
    const nachricht = sichtbare(chat, ich.id, id)
    if (nachricht) return { chat, nachricht }
  }
  throw new Abweisung(404, t('abw.nachricht_weg', 'Diese Nachricht gibt es nicht mehr.'))
}

/** All chats that this member is in, by their ids. */
export const chatsMit = ({ chats }: Zustand, wer: string) => nachMitglied(chats.chats, wer)

const nachMitglied = verzeichnis<Chat>(({ leute }) => leute)

export const meineChats = (zustand: Zustand, { id }: Mitglied): Chat[] =>
  chatsMit(zustand, id).map(([chat]) => zustand.chats.chats[chat] as Chat)

/** The member's chats without those that a block or they themselves have ended. */
export const offeneChats = (zustand: Zustand, ich: Mitglied): Chat[] =>
  meineChats(zustand, ich).filter((chat) => !entzweit(zustand, chat) && !(chat.ruht && chat.je[ich.id]?.weg))

type MitId = Pick<Gespeichert, 'id'>

/** Messages stand in the order of their ids, so halving finds one among thousands. */
export function nachrichtIn<Eine extends MitId>(
  { nachrichten }: { readonly nachrichten: readonly Eine[] },
  id: number,
): Eine | undefined {
  const nachricht = nachrichten[ersteAb(nachrichten, id)]
  return nachricht?.id === id ? nachricht : undefined
}

/** The same, as long as this member still sees it. */
export function sichtbare(chat: Chat, wer: string, id: unknown): Gespeichert | undefined {
  const nachricht = nachrichtIn(chat, zahl(id))
  return nachricht && !nachricht.entferntVon[wer] ? nachricht : undefined
}

/** Where the messages from this id on begin. */
export function ersteAb(nachrichten: readonly MitId[], id: number): number {
  let von = 0
  let bis = nachrichten.length
  while (von < bis) {
    const mitte = (von + bis) >> 1
    if ((nachrichten[mitte]?.id ?? id) < id) von = mitte + 1
    else bis = mitte
  }
  return von
}

/** Stands for whoever has deleted their account. */
const NIEMAND: Mitglied = {
  id: '',
  konto: NEUES_KONTO,
  nummer: '',
  geschlecht: '',
  geburtsdatum: '',
  zuletzt: 0,
  funktionen: {},
}

/** One of the two has deleted their account. */
export const verlassen = ({ leute }: { leute: readonly string[] }): boolean => leute.length < 2

export function anderer({ mitglieder }: Zustand, chat: Pick<Chat, 'leute'>, ich: Mitglied): Mitglied {
  if (verlassen(chat)) return NIEMAND
  const mitglied = eintrag(
    mitglieder,
    chat.leute.find((wer) => wer !== ich.id),
  )
  if (!mitglied) throw new Abweisung(404, nichtDa())
  return mitglied
}

/** What the member has set for this chat; made on first use. */
export function eigenes({ je }: Pick<Chat, 'je'>, { id }: Mitglied): Eigenes {
  je[id] ??= {}
  return je[id]
}

/** What each learns of the other only while both want it, and whether they do before they have said so. */
const BEIDSEITIG = { read_receipts: false, tippt_zeigen: true, online_zeigen: true }

export const beideWollen = (
  zustand: Zustand,
  { leute }: Pick<Chat, 'leute'>,
  was: keyof typeof BEIDSEITIG,
): boolean => leute.every((wer) => meinProfil(zustand, wer).angaben[was] ?? BEIDSEITIG[was])

export const hatBlockiert = ({ chats }: Zustand, wer: string, wen: string): boolean =>
  eintrag(chats.blockiert[wer] ?? {}, wen) !== undefined

export const blockiert = (zustand: Zustand, a: string, b: string): boolean =>
  hatBlockiert(zustand, a, b) || hatBlockiert(zustand, b, a)

/** All between whom and the member a block stands, whosever it is. */
export const blockierte = ({ chats: { blockiert } }: Zustand, wer: string): string[] => [
  ...Object.keys(blockiert[wer] ?? {}),
  ...nachBlockiertem(blockiert, wer).map(([von]) => von),
]

const nachBlockiertem = verzeichnis<Record<string, number>>((welche) => Object.keys(welche))

/** A block parts two; in larger company both stay. */
const entzweit = (zustand: Zustand, chat: NurLesbar<Pick<Chat, 'art' | 'leute'>>): boolean => {
  const [einer = '', anderer = ''] = chat.leute
  return zuZweit(chat) && blockiert(zustand, einer, anderer)
}

/** Nothing goes from one to the other here. */
export const getrennt = (zustand: Zustand, chat: Chat): boolean =>
  chat.ruht === true || (zuZweit(chat) && verlassen(chat)) || entzweit(zustand, chat)

/** For whatever leaves something of the member's in a chat. */
export function schreibenPruefen(zustand: Zustand, chat: Chat, ich: Mitglied): void {
  mitmachenPruefen(zustand, chat, ich)
  sperrePruefen(zustand, chat, ich.id)
}

/** For a reaction or a vote: who only reads along takes part in this way. */
export function mitmachenPruefen(zustand: Zustand, chat: Chat, ich: Mitglied): void {
  if (getrennt(zustand, chat)) {
    throw new Abweisung(403, t('abw.beendet', 'Diese Verbindung ist beendet.'))
  }
  selfiePruefen(zustand, chat, ich)
}
