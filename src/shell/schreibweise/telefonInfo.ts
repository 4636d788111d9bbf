// Apart from the names: a browser's sign-in screen shows countries, but reads no numbers.
import plaene from 'libphonenumber-js/mobile/metadata'
import { CODES } from './laender'

interface TelefonInfo {
  /** The calling code with its "+". */
  vorwahl: string
  /** What a number begins with inside its country alone. */
  trunk: string
  laengen: number[]
  /** The pattern of a mobile number, without calling code and `trunk`. */
  mobil?: string
}

/** The library packs a numbering plan into a list; these are the places that we read. */
interface Plan {
  0: string
  3: number[]
  5: string | 0
  11: [unknown, [mobil: string]?]
}

const PLAENE = plaene.countries as Record<string, Plan | undefined>

/** Territories without a numbering plan of their own, and whose they share. */
const GETEILT: Record<string, string> = {
  AQ: 'NF',
  BV: 'NO',
  GS: 'FK',
  HM: 'NF',
  PN: 'NZ',
  TF: 'RE',
  UM: 'US',
}

/** How the numbers of a country look; nothing in it for a code that is none. */
export function telefonInfo(code: string): TelefonInfo {
  const land = code.toUpperCase()
  const plan = PLAENE[GETEILT[land] ?? land]
  if (!plan) return { vorwahl: '', trunk: '', laengen: [] }
  const { 0: vorwahl, 3: laengen, 5: trunk, 11: arten } = plan
  return { vorwahl: `+${vorwahl}`, trunk: trunk || '', laengen, mobil: arten[1]?.[0] }
}

/** Whether a number in international form is a mobile one; where that can't be told, it counts as one. */
export function istHandy(nummer: string): boolean {
  muster ??= musterBauen()
  for (const laenge of [4, 3, 2]) {
    const mobil = muster.get(nummer.slice(0, laenge))
    if (mobil) return mobil.test(nummer.slice(laenge))
  }
  return true
}

/** By calling code, which several countries may share. */
let muster: Map<string, RegExp> | undefined

function musterBauen(): Map<string, RegExp> {
  const mobile = new Map<string, Set<string>>()
  for (const { vorwahl, mobil = '.*' } of CODES.map(telefonInfo)) {
    mobile.set(vorwahl, (mobile.get(vorwahl) ?? new Set()).add(mobil))
  }
  mobile.delete('')
  return new Map([...mobile].map(([vorwahl, alle]) => [vorwahl, new RegExp(`^(?:${[...alle].join('|')})$`)]))
}
