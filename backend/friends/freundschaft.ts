import type { Freundschaftsstatus } from '../../src/friends/typen'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import type { Link } from '../../src/shell/wege/zielInApp'
import { gezaehlt, TAG } from '../bremsen'
import { chatZuZweit, paar } from '../chats/chat'
import { aufleben } from '../chats/trennung/ruhen'
import { hash, neueId } from '../kennung'
import type { NurLesbar } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import type { Mitglied } from '../mitglied'
import { erledigt } from '../mitteilungen/glocke'
import { mitteilen } from '../mitteilungen/mitteilen'
import { t } from '../texte'
import { getrennt } from '../trennung'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import type { Freundschaft } from './typen'

const nachPaar = verzeichnis<Freundschaft>(({ von, an }) => paar(von, an))

/** The keys of what the two have; accounts that became one may each bring a relation to the same person. */
const schluessel = ({ friends }: Zustand, a: string, b: string): string[] =>
  nachPaar(friends.freundschaften, paar(a, b))
    .sort(([, eine], [, andere]) => Number(Boolean(andere.seit)) - Number(Boolean(eine.seit)))
    .map(([id]) => id)

function zwischen(zustand: Zustand, a: string, b: string): Freundschaft | undefined {
  const [id] = schluessel(zustand, a, b)
  return id === undefined ? undefined : zustand.friends.freundschaften[id]
}

export function freundeSeit(zustand: Zustand, a: string, b: string): string | undefined {
  const seit = zwischen(zustand, a, b)?.seit
  return seit ? serverZeit(seit) : undefined
}

/** What the other is to the first. */
export function status(zustand: Zustand, ich: string, wer: string): Freundschaftsstatus {
  const eine = zwischen(zustand, ich, wer)
  if (!eine) return 'keins'
  if (eine.seit) return 'freunde'
  return eine.von === ich ? 'angefragt' : 'an_mich'
}

const nachVon = verzeichnis<Freundschaft>(({ von }) => von)
const nachAn = verzeichnis<Freundschaft>(({ an }) => an)

/** All that a member has with others, by their ids, in the order in which it began. */
export function beziehungen({ friends }: Zustand, ich: string): Map<string, NurLesbar<Freundschaft>> {
  const alle = new Map<string, NurLesbar<Freundschaft>>()
  const seine = [nachVon, nachAn].flatMap((nach) => nach(friends.freundschaften, ich))
  for (const [, eine] of seine.sort(([, a], [, b]) => a.gefragt - b.gefragt)) {
    const wer = eine.von === ich ? eine.an : eine.von
    if (!alle.get(wer)?.seit) alle.set(wer, eine)
  }
  return alle
}

const diese = (zustand: Zustand, ich: string, passt: (eine: NurLesbar<Freundschaft>) => boolean): string[] =>
  [...beziehungen(zustand, ich)]
    .filter(([wer, eine]) => zustand.mitglieder[wer] && passt(eine))
    .map(([wer]) => wer)

export const freundeVon = (zustand: Zustand, ich: string): string[] =>
  diese(zustand, ich, ({ seit }) => seit !== undefined)

/** Who waits for the member's answer, the latest first. */
export const anfragenAn = (zustand: Zustand, ich: string): string[] =>
  diese(zustand, ich, ({ seit, an }) => !seit && an === ich).reverse()

/** Whose answer the member waits for, the latest first. */
export const gefragteVon = (zustand: Zustand, ich: string): string[] =>
  diese(zustand, ich, ({ seit, von }) => !seit && von === ich).reverse()

export const engeFreunde = (zustand: Zustand, ich: string): string[] =>
  diese(zustand, ich, ({ seit, eng }) => seit !== undefined && eng.includes(ich))

/** Whether a member counts this friend among them. */
export function istEngerFreund(zustand: Zustand, ich: string, wer: string): boolean {
  const eine = zwischen(zustand, ich, wer)
  return eine?.seit !== undefined && eine.eng.includes(ich)
}

/** The whole new list; whoever is no friend doesn't get on it. */
export function engeFreundeSetzen(zustand: Zustand, ich: string, welche: readonly unknown[]): void {
  for (const wer of freundeVon(zustand, ich)) {
    const eine = zwischen(zustand, ich, wer)
    if (!eine || eine.eng.includes(ich) === welche.includes(wer)) continue
    eine.eng = welche.includes(wer) ? [...eine.eng, ich] : eine.eng.filter((einer) => einer !== ich)
  }
}

/** Asks for friendship. Whoever has already been asked by the other says yes with it. */
export function bitten(zustand: Zustand, ich: Mitglied, wer: string): Freundschaftsstatus {
  const bisher = status(zustand, ich.id, wer)
  if (bisher === 'an_mich') return annehmen(zustand, ich, wer)
  if (bisher !== 'keins') return bisher
  zustand.friends.freundschaften[neueId()] = { von: ich.id, an: wer, gefragt: jetzt(), eng: [] }
  if (!erstmals(zustand, ich.id, wer)) return 'angefragt'
  const ziel: Link = `/freunde?anfrage=${ich.id}`
  mitteilen(zustand, wer, { art: 'freund.anfrage', ziel, wer: ich.id }, () =>
    t('push.freund_anfrage', '{name} möchte mit dir befreundet sein.', { name: ich.konto.display_name }),
  )
  return 'angefragt'
}

/** Whoever takes a request back and asks again is heard of once: the request itself stands among the others. */
function erstmals({ betrieb: { langeGebremst } }: Zustand, ich: string, wer: string): boolean {
  const was = hash(`freundesanfrage ${ich} ${wer}`)
  const { n, bis } = gezaehlt(langeGebremst, was, 30 * TAG)
  langeGebremst[was] = { n: n + 1, bis }
  return n === 0
}

/** Makes friends of the member and whoever has asked them. */
export function annehmen(zustand: Zustand, ich: Mitglied, wer: string): Freundschaftsstatus {
  const eine = zwischen(zustand, ich.id, wer)
  if (eine && !eine.seit && eine.an === ich.id) {
    eine.seit = jetzt()
    erledigt(zustand, { an: ich.id, wer, art: 'freund.anfrage' }, 'gelesen')
    const chat = chatZuZweit(zustand, ich.id, wer)
    if (chat) aufleben(chat)
    const ziel: Link = `/freunde?chat=${ich.id}`
    mitteilen(zustand, wer, { art: 'freund.angenommen', ziel, wer: ich.id }, () =>
      t('push.freund_ja', 'Du und {name} seid jetzt Freunde.', { name: ich.konto.display_name }),
    )
  }
  return status(zustand, ich.id, wer)
}

/** The end of a friendship, or of a request. */
export function beenden(zustand: Zustand, a: string, b: string): void {
  const tun = () => aufheben(zustand, a, b)
  if (status(zustand, a, b) === 'freunde') getrennt(zustand, 'ende', { wer: a, mit: b }, tun)
  else tun()
}

/** Nothing is left between the two, a request neither. */
export function aufheben(zustand: Zustand, a: string, b: string): void {
  for (const id of schluessel(zustand, a, b)) delete zustand.friends.freundschaften[id]
  erledigt(zustand, { an: a, wer: b, art: 'freund.anfrage' }, 'weg')
  erledigt(zustand, { an: b, wer: a, art: 'freund.anfrage' }, 'weg')
}
