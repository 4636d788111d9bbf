import { useSyncExternalStore } from 'react'
import { lesen, loeschen, schreiben } from '@/platform/speicher/speicher'
import { api } from '../daten/api'
import { hoererkreis } from '../daten/hoererkreis'
import { type Ganz, mitLeerem } from '../daten/mitLeerem'
import { nacheinander } from '../daten/senden/nacheinander'
import type { Thema } from '../thema'
import type { Darstellung as Antwort, DarstellungAenderung, Wirksam } from '../typen'

const SCHLUESSEL = 'velun_darstellung'

const STANDARD = { akzent: '', hintergrund: '', bild: '', blase: '', schrift: '' }

/** The account's appearance: where the member has chosen nothing, the standard holds. */
export type Darstellung = Ganz<Antwort, { wirksam: Wirksam }> & { einstellung: typeof STANDARD }

const gelesen = (antwort: Antwort): Darstellung => ({
  ...mitLeerem(antwort, { wirksam: {} }),
  einstellung: { ...STANDARD, ...antwort.einstellung },
})

let wirksam: Wirksam | null = null
let stand: Darstellung | null = null
let geraetGelesen = false
/** Moves on with whatever makes a running load too old: a save as it begins and as it ends, a sign-out. */
let schritt = 0
/** Counts the sign-outs: what was begun before one is no business of the next account's. */
let abgemeldet = 0
const { hoeren, melden } = hoererkreis()

/** Tells of every change of the effective appearance until the returned function is called. */
export const darstellungHoeren = (neuer: (wirksam: Wirksam | null) => void) => hoeren(() => neuer(wirksam))

function behalten(neu: Wirksam | null): void {
  wirksam = neu
  melden()
  const gespeichert = neu ? schreiben(SCHLUESSEL, JSON.stringify(neu)) : loeschen(SCHLUESSEL)
  gespeichert.catch(() => undefined)
}

/** Until it is saved, a mode chosen here stays whatever a reply says. */
function uebernehmen(antwort: Antwort, gesichert?: string): Darstellung {
  const neu = gelesen(antwort)
  const { modus, modus_offen } = wirksam ?? {}
  stand = neu
  behalten({ ...neu.wirksam, ...(modus_offen && modus !== gesichert && { modus, modus_offen }) })
  return neu
}

/** The appearance of the last run, until the back end's own is there. */
export async function darstellungLokal(): Promise<Wirksam | null> {
  if (geraetGelesen) return wirksam
  geraetGelesen = true
  try {
    const text = await lesen(SCHLUESSEL)
    if (text && !wirksam && !stand) {
      wirksam = JSON.parse(text)
      melden()
    }
  } catch {
    // Unreadable counts as none.
  }
  return wirksam
}

export async function darstellungHolen(): Promise<Darstellung> {
  await modusSichern()
  const vorher = schritt
  const neu = await api<Antwort>('/me/darstellung')
  // What was saved meanwhile, or is just about to be, is newer.
  return vorher === schritt ? uebernehmen(neu) : (stand ?? gelesen(neu))
}

/** With the feature off the account's appearance is forgotten. */
export async function darstellungLaden(an: boolean): Promise<Darstellung | null> {
  if (an) return darstellungHolen()
  schritt++
  stand = null
  if (wirksam) behalten(null)
  return null
}

/** One after the other, so that each reply holds what was saved before. */
export function sichern(tun: () => Promise<Antwort>, modus?: string): Promise<Darstellung> {
  const beginn = abgemeldet
  const meins = () => beginn === abgemeldet
  return nacheinander('darstellung sichern', async () => {
    if (!meins()) throw new Error('Signed out meanwhile')
    schritt++
    try {
      const neu = await tun()
      return meins() ? uebernehmen(neu, modus) : gelesen(neu)
    } finally {
      if (meins()) schritt++
    }
  })
}

export const darstellungSetzen = (felder: DarstellungAenderung): Promise<Darstellung> =>
  sichern(() => api<Antwort>('/me/darstellung', 'PUT', felder), felder.modus)

/** Takes a theme chosen in the app to the back end: now, or before the next load. */
export function modusMelden(modus: Thema): void {
  behalten({ ...wirksam, modus, modus_offen: true })
  if (stand) modusSichern()
}

async function modusSichern(): Promise<void> {
  const { modus, modus_offen } = wirksam ?? {}
  if (!modus_offen) return
  await darstellungSetzen({ modus }).catch((fehler: Error) =>
    console.warn('Darstellung: Modus nicht gespeichert —', fehler.message),
  )
}

/** The next account on this device has choices of its own. */
export function darstellungAbmelden(): void {
  abgemeldet++
  schritt++
  stand = null
  if (wirksam?.modus_offen) behalten({ ...wirksam, modus_offen: undefined })
}

export const useDarstellung = (): Wirksam | null => useSyncExternalStore(hoeren, () => wirksam)

/** A chat text's size in the member's chosen scale. */
export const schrift = (groesse: number, mit: Wirksam | null): number =>
  Math.round(groesse * (mit?.schrift_faktor || 1))
