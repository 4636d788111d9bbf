import { useSyncExternalStore } from 'react'
import { lesen, loeschen, schreiben } from '@/platform/speicher/speicher'
import { api } from '../daten/api'
import { hoererkreis } from '../daten/hoererkreis'
import { nacheinander } from '../daten/senden/nacheinander'
import { TIPP } from '../masse'

export const EINFACH_SCHRIFT = 1.3
/** The least height of a tap target in simple mode. */
export const EINFACH_TIPP = 56

const SCHLUESSEL = 'velun_einfach'

/** Null while neither the account nor the device has an answer. */
let wert: boolean | null = null
let gesetzt = false
let geraetGelesen = false
/** Changes that the back end has not answered yet, and the value that holds if it refuses them. */
let unterwegs = 0
let bestaetigt: boolean | null = null
const kreis = hoererkreis()

function setzen(neu: boolean | null) {
  wert = neu
  gesetzt = true
  kreis.melden()
}

const merken = (neu: boolean | null) =>
  (neu === null ? loeschen(SCHLUESSEL) : schreiben(SCHLUESSEL, neu ? '1' : '0')).catch(() => {})

/** Serves until the account's own value is there, and never replaces it. */
async function vomGeraet() {
  if (geraetGelesen) return
  geraetGelesen = true
  const text = await lesen(SCHLUESSEL).catch(() => null)
  if (!gesetzt && (text === '1' || text === '0')) setzen(text === '1')
}

/** Takes the account's `einfache_ansicht`: null where the member was never asked. */
export function vomServer(neu: boolean | null | undefined): void {
  if (neu === undefined) return
  bestaetigt = neu
  // A load that began before the member's change must not undo it.
  if (unterwegs) return
  setzen(neu)
  merken(neu)
}

/** Switches every screen at once, and back again when the back end refuses. */
export async function einfachSetzen(neu: boolean): Promise<void> {
  if (!unterwegs) bestaetigt = wert
  unterwegs += 1
  setzen(neu)
  await merken(neu)
  try {
    await nacheinander('einfach', () => api('/me/profil', 'PUT', { einfache_ansicht: neu }))
    bestaetigt = neu
  } catch (fehler) {
    // Another change may have followed: then its answer decides.
    if (unterwegs === 1) {
      setzen(bestaetigt)
      await merken(bestaetigt)
    }
    throw fehler
  } finally {
    unterwegs -= 1
  }
}

function hoeren(melden: () => void) {
  vomGeraet()
  return kreis.hoeren(melden)
}

export const useEinfach = (): boolean => useSyncExternalStore(hoeren, () => wert === true)

/** How large a button is that is as large as a finger needs it. */
export const useTipp = (): number => (useEinfach() ? EINFACH_TIPP : TIPP)

/** The member has not chosen yet. */
export const useEinfachUnbekannt = (): boolean => useSyncExternalStore(hoeren, () => wert === null)

/** A size as simple mode draws it. */
export const sg = (groesse: number, einfach: boolean): number =>
  einfach ? Math.round(groesse * EINFACH_SCHRIFT) : groesse
