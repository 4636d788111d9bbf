import { api } from '@/shell/daten/api'
import type { Arbeitsnachweis, Aufgabe } from '../typen'
import { gilt } from './gilt'

const SCHEIBE = 3000
const RESERVE_MS = 15_000

interface Geloest extends Arbeitsnachweis {
  /** Earliest and latest use, in milliseconds. */
  ab: number
  bis: number
}

let bereit: Promise<Geloest> | undefined

const warten = (ms: number) => new Promise((fertig) => setTimeout(fertig, ms))

/** Fetches a puzzle and solves it ahead, so that the person rarely waits for it. */
export function vorbereiten(): Promise<Geloest> {
  bereit = holen()
  // Who needs the answer hears of a failure; ahead of time nobody does.
  bereit.catch(() => undefined)
  return bereit
}

async function holen(): Promise<Geloest> {
  const { aufgabe, bits = 0, min_s = 0, gueltig_s = 300 } = await api<Aufgabe>('/auth/telefon/aufgabe')
  const jetzt = Date.now()
  const loesung = await loesen(aufgabe, bits)
  return { aufgabe, loesung, ab: jetzt + min_s * 1000, bis: jetzt + gueltig_s * 1000 - RESERVE_MS }
}

/** In slices, so that typing and taps go on meanwhile. */
export async function loesen(aufgabe: string, bits: number): Promise<string> {
  for (let n = 0; ; n++) {
    if (gilt(aufgabe, n, bits)) return String(n)
    if (n % SCHEIBE === SCHEIBE - 1) await warten(0)
  }
}

/** The solved puzzle for one code request; the next one is begun at once. */
export async function felder(): Promise<Arbeitsnachweis> {
  let geloest = await (bereit ?? vorbereiten()).catch(() => undefined)
  if (!geloest || Date.now() > geloest.bis) geloest = await vorbereiten()
  await warten(geloest.ab - Date.now())
  vorbereiten()
  return { aufgabe: geloest.aufgabe, loesung: geloest.loesung }
}
