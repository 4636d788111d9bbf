import { randomInt } from 'node:crypto'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { bremsen, VIELE } from '../bremsen'
import { hash } from '../kennung'
import { text } from '../lesen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { inhaberVon } from './mitNummer'
import { codeGenutzt, ratenZaehlen } from './raten/raten'

const GUELTIG_MS = 10 * 60_000
export const GUELTIG_MIN = GUELTIG_MS / 60_000

/**
 * A code that proves `was`, and goes to `an`. While one is on its way the next request sends the same: it may be a
 * stranger's, and must not end the code that its owner is just typing.
 */
export function codeErstellen(c: Ruf, was: string, an: string): string {
  bremsen(c, 'code', VIELE)
  ratenZaehlen(c, 'code', an)
  const zustand = c.get('zustand')
  const { codes, unterwegs } = zustand.auth
  const bis = jetzt() + GUELTIG_MS
  const code =
    (offener(zustand, was) && eintrag(unterwegs, was)?.code) ?? String(randomInt(1_000_000)).padStart(6, '0')
  codes[was] = { hash: hash(was + code), an, mitglied: inhaberVon(zustand, an)?.id, bis }
  unterwegs[was] = { code, bis }
  return code
}

/** Ends the call unless the code is the right one. It then can't be used again. */
export function codeEinloesen(c: Ruf, was: string, code: unknown): void {
  const offen = offener(c.get('zustand'), was)
  if (!offen)
    throw new Abweisung(400, t('abw.code_alt', 'Dieser Code gilt nicht mehr. Lass dir einen neuen schicken.'))
  // Half a code is a slip of the finger, not a guess.
  if (!/^\d{6}$/.test(text(code))) throw new Abweisung(400, t('abw.code_falsch', 'Dieser Code stimmt nicht.'))
  const ziel = offen.an || was
  const stimmt = ratenZaehlen(c, 'versuch', ziel)
  if (hash(was + text(code)) !== offen.hash)
    throw new Abweisung(400, t('abw.code_falsch', 'Dieser Code stimmt nicht.'))
  stimmt()
  codeGenutzt(c, ziel)
  delete c.get('zustand').auth.codes[was]
}

/** Whether a code that proves this is on its way. */
export const codeUnterwegs = (zustand: Zustand, was: string): boolean => offener(zustand, was) !== undefined

function offener({ auth }: Zustand, was: string) {
  const code = eintrag(auth.codes, was)
  return code && jetzt() < code.bis ? code : undefined
}
