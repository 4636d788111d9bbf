import { randomInt } from 'node:crypto'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { hash } from '../kennung'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

const GUELTIG_MS = 10 * 60_000
const VERSUCHE = 5
const JE_FRIST = 5

/** A fresh code that proves `was`; the one before it ends. */
export function codeErstellen({ auth }: Zustand, was: string): string {
  const nun = jetzt()
  const gesendet = (eintrag(auth.codes, was)?.gesendet ?? []).filter((wann) => wann > nun - GUELTIG_MS)
  if (gesendet.length >= JE_FRIST) {
    throw new Abweisung(429, 'Das waren viele Codes in kurzer Zeit. Bitte warte ein paar Minuten.')
  }
  const code = String(randomInt(1_000_000)).padStart(6, '0')
  auth.codes[was] = {
    hash: hash(was + code),
    versuche: VERSUCHE,
    bis: nun + GUELTIG_MS,
    gesendet: [...gesendet, nun],
  }
  return code
}

/** Ends the call unless the code is the right one. It then can't be used again. */
export function codeEinloesen({ auth }: Zustand, was: string, code: unknown): void {
  const offen = eintrag(auth.codes, was)
  if (!offen || offen.versuche === 0 || jetzt() > offen.bis) {
    throw new Abweisung(400, 'Dieser Code gilt nicht mehr. Lass dir einen neuen schicken.')
  }
  offen.versuche--
  if (hash(was + code) !== offen.hash) throw new Abweisung(400, 'Dieser Code stimmt nicht.')
  offen.versuche = 0
}
