import { PERSONEN_MAX } from '@/shell/grenzen'
import { mitternacht, startIso, uhrzeit } from '@/shell/schreibweise/startzeit'
import { alsDatum } from '@/shell/schreibweise/zeit'
import type {
  Entwurfkarte,
  Freundekarte,
  Partnerkarte,
  Planfreund,
  Plankarte,
  Planvorschlag,
  Zeitenkarte,
} from './typen'

/** A plan as the member changes it. Its day stays while the time is being typed. */
export interface Planentwurf extends Pick<Entwurfkarte, 'weg' | 'titel'> {
  partner_id: string | null
  slot_id: string | null
  personen: number
  freunde: readonly string[]
  tag?: Date
  /** "19:00", or what of it stands in the field. */
  zeit: string
  treffpunkt: string
  oeffentlich: boolean
}

const TREFFPUNKT_MIN = 3

type Art = Plankarte['art']
type Karte<A extends Art> = Extract<Plankarte, { art: A }>

export const kartenVon = <A extends Art>(plan: Planvorschlag, art: A): Karte<A>[] =>
  (plan.karten ?? []).filter((karte): karte is Karte<A> => karte.art === art)

export function entwurfVon(plan: Planvorschlag): Planentwurf | undefined {
  const [karte] = kartenVon(plan, 'entwurf')
  if (!karte) return undefined
  const { partner_id = null, slot_id = null, weg, titel, personen, freunde = [], start } = karte
  return {
    ...{ partner_id, slot_id, weg, titel, personen, freunde },
    ...{ tag: undefined, zeit: '', treffpunkt: '', oeffentlich: false },
    ...(start && am(start)),
  }
}

/** The day and the time of a moment, by this device's clock. */
function am(start: string): Pick<Planentwurf, 'tag' | 'zeit'> {
  const datum = alsDatum(start)
  return datum ? { tag: mitternacht(datum), zeit: uhrzeit(datum) } : { zeit: '' }
}

export const startVon = ({ tag, zeit }: Planentwurf): string | undefined => tag && startIso(tag, zeit)

/** A day alone means noon. */
export const amTag = (entwurf: Planentwurf, tag: Date): Planentwurf => ({
  ...entwurf,
  tag,
  zeit: entwurf.zeit || '12:00',
})

export const mitSlot = (entwurf: Planentwurf, { id, start }: Zeitenkarte['zeiten'][number]): Planentwurf => ({
  ...entwurf,
  ...am(start),
  slot_id: id,
})

/** A business with free times comes with the best of them. */
export function beiPartner(
  entwurf: Planentwurf,
  { partner_id, weg }: Pick<Partnerkarte, 'partner_id' | 'weg'>,
  zeiten?: Zeitenkarte,
): Planentwurf {
  const dort = { ...entwurf, partner_id, weg, slot_id: null }
  const [erste] = (weg === 'kalender' && zeiten?.zeiten) || []
  return erste ? mitSlot(dort, erste) : dort
}

export const ohnePartner = (entwurf: Planentwurf): Planentwurf => ({
  ...entwurf,
  ...{ partner_id: null, slot_id: null, weg: 'ohne' },
})

/** Whoever is invited has a place, and gives it back when they are not. */
export function freundUmschalten(entwurf: Planentwurf, wer: string): Planentwurf {
  const dabei = entwurf.freunde.includes(wer)
  return {
    ...entwurf,
    freunde: dabei ? entwurf.freunde.filter((einer) => einer !== wer) : [...entwurf.freunde, wer],
    personen: Math.min(PERSONEN_MAX, Math.max(1, entwurf.personen + (dabei ? -1 : 1))),
  }
}

/** All whom the member may mean by the names that they have said. */
export const genannte = ({ gefunden = [], mehrdeutig = [] }: Freundekarte): Planfreund[] => [
  ...gefunden,
  ...mehrdeutig.flatMap(({ kandidaten }) => kandidaten),
]

/** The member's changes, without a time that somebody else has taken, and friends who are none any more. */
export function angeglichen(entwurf: Planentwurf, neu: Planvorschlag): Planentwurf {
  const frei = kartenVon(neu, 'zeiten')
    .filter(({ partner_id }) => partner_id === entwurf.partner_id)
    .some(({ zeiten }) => zeiten.some(({ id }) => id === entwurf.slot_id))
  const freunde = kartenVon(neu, 'freunde').flatMap(genannte)
  return {
    ...entwurf,
    slot_id: frei ? entwurf.slot_id : null,
    freunde: entwurf.freunde.filter((wer) => freunde.some(({ user_id }) => user_id === wer)),
  }
}

export const istVorbei = (entwurf: Planentwurf): boolean => {
  const start = startVon(entwurf)
  return start !== undefined && Date.parse(start) <= Date.now()
}

export function kannBestaetigen(entwurf: Planentwurf): boolean {
  const { weg, oeffentlich, treffpunkt } = entwurf
  return (
    startVon(entwurf) !== undefined &&
    !istVorbei(entwurf) &&
    (weg !== 'ohne' || (oeffentlich && treffpunkt.trim().length >= TREFFPUNKT_MIN))
  )
}
