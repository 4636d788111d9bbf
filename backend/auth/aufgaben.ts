import { createHash } from 'node:crypto'
import type { Aufgabe } from '../../src/auth/typen'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { neueId } from '../kennung'
import type { Zustand } from '../zustand'
import { aufraeumen } from './aufraeumen'

const BITS = 12
const GUELTIG_S = 300

export function aufgabeStellen({ auth }: Zustand): Aufgabe {
  aufraeumen(auth.aufgaben)
  const aufgabe = neueId()
  auth.aufgaben[aufgabe] = { bits: BITS, bis: Date.now() + GUELTIG_S * 1000 }
  return { aufgabe, bits: BITS, min_s: 0, gueltig_s: GUELTIG_S }
}

/** Each puzzle pays for one request. */
export function aufgabePruefen({ auth }: Zustand, aufgabe: unknown, loesung: unknown): void {
  const gestellt = eintrag(auth.aufgaben, aufgabe)
  delete auth.aufgaben[String(aufgabe)]
  const wort = createHash('sha256').update(`${aufgabe}:${loesung}`).digest().readUInt32BE()
  if (!gestellt || Date.now() > gestellt.bis || wort >>> (32 - gestellt.bits) !== 0) {
    throw new Abweisung(400, 'Das hat zu lange gedauert. Bitte versuche es noch einmal.')
  }
}
