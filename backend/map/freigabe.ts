import type { Bewegung, Bewegungsart, Freigabe as Gezeigt } from '../../src/map/typen'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { gilt as angemeldet } from '../auth/sitzungen'
import { MINUTE, TAG } from '../bremsen'
import { status } from '../friends/freundschaft'
import { geht } from '../friends/zeigen'
import { zueinander } from '../friends/zueinander'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { faellige, nachsehen } from '../lager/nachsehen'
import { veraenderte } from '../mitglieder/veraendert'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import type { Freigabe, Melder } from './typen'

/** A place as old as this says nothing any more. */
const ALT_MS = TAG

/** So long a place counts as where somebody is; the open app reports every five minutes. */
const NEU_MIN = 10

const leer = (): Freigabe => ({ modus: 'aus', auswahl: [], bewegung: false, einwilligung: 0 })

/** A member's share, to be changed: it is made on first use. */
export function freigabeVon({ map }: Zustand, wer: string): Freigabe {
  map.freigaben[wer] ??= leer()
  return map.freigaben[wer]
}

/** As it stands; most members never make one. */
export const freigabeLesen = ({ map }: Zustand, wer: string): NurLesbar<Freigabe> =>
  nurLesen(map.freigaben)[wer] ?? leer()

export const teilt = ({ modus }: NurLesbar<Freigabe>): boolean => modus === 'alle' || modus === 'auswahl'

export const gezeigt = ({ modus, bis, bewegung }: NurLesbar<Freigabe>): Gezeigt => ({
  modus,
  bis: bis ? serverZeit(bis) : undefined,
  bewegung,
})

/** The friends whom the member could show their place. */
const freunde = (zustand: Zustand, a: string, b: string): boolean =>
  status(zustand, a, b) === 'freunde' && zueinander(zustand, a, b) === 'verbunden'

/** Where a member is, for this friend: nothing unless they are among those who may know. */
export function ortFuer(zustand: Zustand, wer: string, freund: string): NurLesbar<Freigabe>['ort'] {
  const eine = freigabeLesen(zustand, wer)
  if (!teilt(eine) || !freunde(zustand, wer, freund)) return undefined
  return eine.modus === 'alle' || eine.auswahl.includes(freund) ? eine.ort : undefined
}

/**
 * Of several devices one counts: a phone before a browser, which may stand at home, else the one on which the share was
 * saved. The others are heard once it has been silent for a while.
 */
export function zaehlt({ ort, durch }: NurLesbar<Freigabe>, neuer: Melder): boolean {
  if (!ort || ort.anmeldung === neuer.anmeldung || alter(ort.um) >= NEU_MIN) return true
  const vorrang = ({ browser, anmeldung }: Partial<Melder>) => (browser ? 0 : 2) + Number(anmeldung === durch)
  return vorrang(neuer) > vorrang(ort)
}

/** Nobody sees the member any more, and their place is forgotten. */
export function aufhoeren(eine: Freigabe, modus: 'aus' | 'geist' = 'aus'): void {
  eine.modus = modus
  delete eine.bis
  delete eine.ort
}

/** A place goes with its age, with the device that told it, and with whoever is leaving us. */
const gilt = (zustand: Zustand, wer: string, { um, anmeldung }: NonNullable<NurLesbar<Freigabe>['ort']>) =>
  um >= jetzt() - ALT_MS && !geht(zustand, wer) && (!anmeldung || angemeldet(zustand, anmeldung))

const freigabenNachsehen = nachsehen(
  ({ map }: Zustand) => map.freigaben,
  () => [],
  veraenderte(),
  faellige(
    ({ map }) => map.freigaben,
    ({ bis = Number.POSITIVE_INFINITY, ort }) =>
      Math.min(bis, ort ? ort.um + ALT_MS : Number.POSITIVE_INFINITY),
  ),
)

export const freigabenPruefen = (zustand: Zustand): void =>
  freigabenNachsehen(zustand, (wer, stand) => pruefen(zustand, wer, stand))

/** Ends what has had its time or lost its consent, and leaves out those who are no friends any more. */
function pruefen(zustand: Zustand, wer: string, stand: NurLesbar<Freigabe>): void {
  const eine = () => freigabeVon(zustand, wer)
  const uebrig = stand.auswahl.filter((freund) => freunde(zustand, wer, freund))
  if (uebrig.length < stand.auswahl.length) eine().auswahl = uebrig
  // Whoever takes back the account's consent means the map's too: they are asked again.
  const erlaubt = nurLesen(zustand.profile)[wer]?.einwilligungen.standort
  if (stand.einwilligung && !erlaubt) eine().einwilligung = 0
  if (!teilt(stand)) return
  const niemand = stand.modus === 'auswahl' && !uebrig.length
  if (!erlaubt || niemand || (stand.bis && stand.bis <= jetzt())) aufhoeren(eine())
  else if (stand.ort && !gilt(zustand, wer, stand.ort)) delete eine().ort
}

const alter = (um: number): number => Math.max(0, Math.floor((jetzt() - um) / MINUTE))

export const zuletzt = (um: number): number | undefined => (alter(um) < NEU_MIN ? undefined : alter(um))

const EMOJI: Record<Bewegungsart, string> = {
  steht: '📍',
  zu_fuss: '🚶',
  velo: '🚴',
  auto: '🚗',
  zug: '🚆',
  flugzeug: '✈️',
  fahrzeug: '🚙',
}

const istBewegungsart = (art: unknown): art is Bewegungsart =>
  typeof art === 'string' && Object.hasOwn(EMOJI, art)

/** At this speed they do something else by now: what a device has recognised may be some minutes old. */
const SCHNELLER: Partial<Record<Bewegungsart, number>> = { steht: 5, zu_fuss: 15 }

/** What the device has recognised, else what the speed tells. */
export function artVon(aktivitaet: unknown, kmh: number, hoehe: number, steigen: number): Bewegungsart {
  if (istBewegungsart(aktivitaet) && kmh < (SCHNELLER[aktivitaet] ?? Number.POSITIVE_INFINITY))
    return aktivitaet
  if (kmh < 2) return 'steht'
  if (kmh < 9) return 'zu_fuss'
  if (kmh < 32) return 'velo'
  // No train climbs like that.
  return kmh > 300 && (hoehe > 3000 || Math.abs(steigen) > 300) ? 'flugzeug' : 'fahrzeug'
}

/** The speed in steps of ten: enough to see who is on a train. On foot it would make runners of all. */
export const bewegungVon = ({
  art,
  kmh = 0,
  um,
}: NonNullable<NurLesbar<Freigabe>['ort']>): Bewegung | undefined =>
  art && {
    art,
    emoji: EMOJI[art],
    kmh: (!SCHNELLER[art] && Math.round(kmh / 10) * 10) || undefined,
    vor_min: alter(um),
  }
