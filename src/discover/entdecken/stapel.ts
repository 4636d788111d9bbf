import type { Erlebnis } from '@/experiences/typen'
import type { FuerDich, Modus, Vorschlag, WischBetrieb } from '../typen'

export const FILTER = ['alle', 'neu', 'nah', 'lust', 'kinder'] as const

export type Filter = (typeof FILTER)[number]

export type Eintrag =
  { typ: 'person'; k: Vorschlag } | { typ: 'event'; e: Erlebnis } | { typ: 'betrieb'; b: WischBetrieb }

type Seite = Pick<FuerDich, 'betriebe' | 'mischung' | 'picks_gesamt'>

/** All from which the deck follows: what was loaded, and what the member has answered and chosen. */
export interface Lage {
  modus: Modus
  raum: string
  filter: Filter
  seite: Seite
  personen: readonly Vorschlag[]
  events: readonly Erlebnis[]
  /** Events and businesses that the member has put aside here. */
  eventsWeg: ReadonlySet<string>
  betriebeWeg: ReadonlySet<string>
  /** What the member feels like today. */
  lust: string
}

/** So many persons for each business. */
const BETRIEB_TAKT = 5

const NAH_KM = 10

type Gefiltert = Pick<Vorschlag, 'neu' | 'distanz_km'>

const istNah = ({ distanz_km }: Gefiltert) => (distanz_km ?? Number.POSITIVE_INFINITY) <= NAH_KM

export const personPasst = (
  filter: Filter,
  k: Pick<Vorschlag, 'neu' | 'distanz_km' | 'lust'>,
  lust: string,
) =>
  ({
    alle: true,
    neu: k.neu,
    nah: istNah(k),
    lust: lust !== '' && k.lust?.art === lust,
    kinder: false,
  })[filter]

const eventPasst = (filter: Filter, e: Erlebnis) =>
  ({ alle: true, neu: e.neu, nah: istNah(e), lust: e.lust_passt, kinder: e.kindertauglich })[filter]

/** The order in which the cards lie: the first is on top. */
export function stapel(lage: Lage): Eintrag[] {
  const { filter, lust, eventsWeg, seite } = lage
  const personen = lage.personen.filter((k) => personPasst(filter, k, lust))
  const events = lage.events.filter((e) => !eventsWeg.has(e.id) && eventPasst(filter, e))
  const gelegt = mitBetrieben(mitEvents(personen, events), betriebe(lage))
  return seite.mischung?.nach ? gemischt(gelegt, seite.mischung.nach) : gelegt
}

/** An event after every second person, and what is left of them at the end. */
function mitEvents(personen: readonly Vorschlag[], events: readonly Erlebnis[]): Eintrag[] {
  const uebrig = events.map((e): Eintrag => ({ typ: 'event', e }))
  const gelegt = personen.flatMap((k, i): Eintrag[] => [
    { typ: 'person', k },
    ...(i % 2 ? uebrig.splice(0, 1) : []),
  ])
  return [...gelegt, ...uebrig]
}

function betriebe({ modus, raum, seite, betriebeWeg }: Lage): WischBetrieb[] {
  if (modus !== 'vorschlaege' || raum) return []
  const hoechstens = Math.min(3, Math.max(1, Math.floor((seite.picks_gesamt ?? 0) / BETRIEB_TAKT)))
  return (seite.betriebe ?? [])
    .filter(({ id }) => !betriebeWeg.has(id))
    .slice(0, Math.max(0, hoechstens - betriebeWeg.size))
}

/** One after every fifth person; without enough persons one alone, at the end. */
function mitBetrieben(gelegt: readonly Eintrag[], betriebe: readonly WischBetrieb[]): Eintrag[] {
  return betriebe.reduce<Eintrag[]>(
    (bisher, b, j) => {
      const nach = stelleNach(bisher, (j + 1) * BETRIEB_TAKT)
      if (nach === undefined && bisher.some(({ typ }) => typ === 'betrieb')) return bisher
      return bisher.toSpliced(nach ?? bisher.length, 0, { typ: 'betrieb', b })
    },
    [...gelegt],
  )
}

/** The place behind so many persons, where there are as many. */
function stelleNach(gelegt: readonly Eintrag[], personen: number): number | undefined {
  let gezaehlt = 0
  const stelle = gelegt.findIndex(({ typ }) => typ === 'person' && ++gezaehlt === personen)
  return stelle < 0 ? undefined : stelle + 1
}

/** Events and businesses in turn, one after so many persons. */
function gemischt(gelegt: readonly Eintrag[], nach: number): Eintrag[] {
  const events = gelegt.filter(({ typ }) => typ === 'event')
  const laeden = gelegt.filter(({ typ }) => typ === 'betrieb')
  const andere = Array.from({ length: Math.max(events.length, laeden.length) }, (_, i) => [
    ...events.slice(i, i + 1),
    ...laeden.slice(i, i + 1),
  ]).flat()
  const personen = gelegt.filter(({ typ }) => typ === 'person')
  return [
    ...personen.flatMap((einer, i) => [einer, ...((i + 1) % nach ? [] : andere.splice(0, 1))]),
    ...andere,
  ]
}

/** Those that the member can still join: members' events and those of businesses in turn, never more of the latter. */
export function eventReihe(alle: readonly Erlebnis[]): Erlebnis[] {
  const eigene = alle.filter(({ partner_event }) => !partner_event)
  const vonPartnern = alle.filter(({ partner_event }) => partner_event).slice(0, Math.max(1, eigene.length))
  return Array.from({ length: Math.max(eigene.length, vonPartnern.length) }, (_, i) => [
    ...eigene.slice(i, i + 1),
    ...vonPartnern.slice(i, i + 1),
  ]).flat()
}

export const offen = ({ ich, gemerkt, vorbei, status, belegt, plaetze }: Erlebnis): boolean =>
  !ich && !gemerkt && !vorbei && status !== 'abgesagt' && belegt < plaetze
