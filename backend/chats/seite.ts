import type { Nachrichtsatz } from '../../src/chats/typen'
import type { Neues, Seite } from '../../src/chats/verlauf/typen'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { zahl } from '../lesen'
import type { Mitglied } from '../mitglied'
import { jetzt } from '../uhr'
import { abwesend, type Ruf } from '../umgebung'
import { ersteAb, nachrichtIn } from './chat'
import { zustellung } from './nachricht'
import type { Chat, Gespeichert } from './typen'

type Gelesen = NurLesbar<Gespeichert>

/** Which part of a chat a call asks for; without a word of it the whole chat. */
export interface Wunsch {
  /** So many messages: the last ones, or those next to the message named. */
  seite: number
  vor: number
  um: number
  hinter: number
  /** What came since this message and this time. */
  nach: number
  stand: number
  /** The member is not looking: nothing counts as read. */
  ungesehen: boolean
}

export function wunschVon(c: Ruf): Wunsch {
  const ab0 = (name: string) => Math.max(0, Math.trunc(zahl(c.req.query(name))))
  return {
    seite: ab0('seite'),
    vor: ab0('vor'),
    um: ab0('um'),
    hinter: ab0('hinter'),
    nach: ab0('nach'),
    stand: ab0('stand'),
    ungesehen: abwesend(c) || c.req.query('ungesehen') === '1',
  }
}

/** The call is about a part far from the chat's end: it gets the messages alone. */
export const istStelle = ({ vor, um, hinter }: Wunsch): boolean => vor + um + hinter > 0

/** The messages asked for, as this kind of chat tells them, and whether there are more on either side. */
export function seite<N extends Pick<Nachrichtsatz, 'medium'>>(
  chat: Chat,
  { id: ich }: Mitglied,
  { seite, vor, um, hinter }: Wunsch,
  erzaehlen: (nachricht: Gelesen) => N,
): Seite<N> {
  const alle = nurLesen(chat).nachrichten.filter(({ entferntVon }) => !entferntVon[ich])
  if (!seite) return { nachrichten: alle.map(erzaehlen) }
  const ab = hinter ? ersteAb(alle, hinter + 1) : um ? ersteAb(alle, um) - (seite >> 1) : undefined
  let bis = ab === undefined ? (vor ? ersteAb(alle, vor) : alle.length) : ab + seite
  let von = Math.max(0, ab ?? bis - seite)
  // Pictures sent together stand in one grid: no page parts them.
  const album = (nachricht?: Gelesen) => nachricht?.medium && erzaehlen(nachricht).medium?.album
  const zusammen = (i: number) => album(alle[i]) !== undefined && album(alle[i]) === album(alle[i - 1])
  while (von > 0 && zusammen(von)) von--
  while (bis < alle.length && zusammen(bis)) bis++
  return {
    nachrichten: alle.slice(von, bis).map(erzaehlen),
    frueher: von > 0,
    spaeter: bis < alle.length,
  }
}

/** The chat, a page of it, or what is new in it, as this kind of chat tells its messages. */
export function neues<N extends Pick<Nachrichtsatz, 'medium'>>(
  hier: Chat,
  ich: Mitglied,
  wunsch: Wunsch,
  erzaehlen: (nachricht: Gelesen) => N,
): Neues<N> {
  const { nach, stand } = wunsch
  const gesperrt = hier.je[ich.id]?.gesperrt === true
  if (!nach) return { ...seite(hier, ich, wunsch, erzaehlen), gesperrt, stand: jetzt() }
  const chat = nurLesen(hier)
  const grenze = ersteAb(chat.nachrichten, nach + 1)
  const alte = chat.nachrichten.slice(0, grenze)
  const entfernt = ({ entferntVon }: Gelesen) => entferntVon[ich.id] ?? -1
  const da = (eine: Gelesen) => entfernt(eine) < 0
  const geprueft = ({ medium }: Gelesen) => (medium && medium.geprueftAm <= jetzt() ? medium.geprueftAm : -1)
  // Of a snap the record itself tells how far it has come.
  const angekommen = ({ medium, zugestellt = -1 }: Gelesen) => (medium?.snap ? zugestellt : -1)
  const neuer = (eine?: Gelesen) =>
    eine && Math.max(eine.geaendert, entfernt(eine), geprueft(eine), angekommen(eine)) >= stand
  const verschwundene = Object.entries(chat.verschwunden ?? {}).flatMap(([id, um]) =>
    um >= stand ? Number(id) : [],
  )
  const neu = {
    nachrichten: chat.nachrichten.slice(grenze).filter(da).map(erzaehlen),
    haken: Object.fromEntries(
      alte
        .filter((eine) => eine.von === ich.id && Math.max(eine.zugestellt ?? 0, eine.gelesen ?? 0) >= stand)
        .map((eine) => [eine.id, zustellung(eine)]),
    ),
    // An answer quotes its question, so it changes along.
    geaendert: alte
      .filter(
        (eine) => da(eine) && (neuer(eine) || (eine.antwortAuf && neuer(nachrichtIn(chat, eine.antwortAuf)))),
      )
      .map(erzaehlen),
    entfernt: [...alte.filter((eine) => entfernt(eine) >= stand).map(({ id }) => id), ...verschwundene],
  }
  // Who names no time hears only this much of older words.
  const bearbeitungen = stand
    ? []
    : alte.filter((eine) => eine.bearbeitet && da(eine)).map(({ id, text }) => ({ id, text }))
  // Without news the reply is the same each time: the open chat has nothing to draw.
  const still = Object.values(neu).every((teil) => !Object.keys(teil).length)
  return { ...neu, bearbeitungen, gesperrt, stand: still ? stand : jetzt() }
}
