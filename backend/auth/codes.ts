import { randomInt } from 'node:crypto'
import type { Kanal } from '../../src/auth/typen'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { bremsen, VIELE } from '../bremsen'
import { hash } from '../kennung'
import { text } from '../lesen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { senden } from './ausgang'
import { fuerInhaber, inhaberVon } from './nummer/mitNummer'
import { codeGenutzt, ratenVersuchen, ratenZaehlen } from './raten/raten'

const GUELTIG_MS = 10 * 60_000
export const GUELTIG_MIN = GUELTIG_MS / 60_000
const STUNDE_MS = 60 * 60_000

/** Where a message goes. */
interface Weg {
  an: string
  kanal: Kanal
}

/**
 * Sends a code that proves `was`, and counts for `ziel`. While one is on its way the next request sends the same: it may
 * be a stranger's, and must not end the code that its owner is just typing. Once the day's messages are used up one an
 * hour still goes out, and what it holds is good for that hour: strangers may slow the owner, never shut them out.
 * Without a way all but the message happens, for an answer that tells nothing.
 */
export function codeSenden(
  c: Ruf,
  was: string,
  ziel: string,
  weg: Weg | undefined,
  worte: (code: string) => string,
): void {
  bremsen(c, 'code', VIELE)
  const genug = ratenVersuchen(c, 'code', ziel).zuViele !== undefined
  const zustand = c.get('zustand')
  const { codes, unterwegs } = zustand.auth
  const nun = jetzt()
  const offen = offener(zustand, was)
  const wege = weg ? [weg.an] : []
  if (genug && offen && wege.every((an) => offen.ging.includes(an))) {
    offen.bis = offen.seit + STUNDE_MS
    return
  }
  const bis = nun + (genug ? STUNDE_MS : GUELTIG_MS)
  const bisher = offen && eintrag(unterwegs, was)?.code
  const code = bisher ?? sechsstellig()
  const ging = [...(bisher ? offen.ging : []), ...wege]
  codes[was] = {
    hash: hash(was + code),
    an: ziel,
    ging,
    mitglied: inhaberVon(zustand, ziel)?.id,
    seit: nun,
    bis,
  }
  unterwegs[was] = { code, bis }
  if (weg) senden(zustand, { ...weg, text: fuerInhaber(zustand, ziel, () => worte(code)), code })
}

export const sechsstellig = () => String(randomInt(1_000_000)).padStart(6, '0')

/** Ends the call unless the code is the right one. It then can't be used again. */
export function codeEinloesen(c: Ruf, was: string, code: unknown): void {
  einloesen(c, was, code, (ziel) => ({ stimmt: ratenZaehlen(c, 'versuch', ziel) }))
}

/**
 * The same where a second code can follow. Once strangers have used up the day's tries the first proves too little: the
 * answer then is where it went.
 */
export const ersterCode = (c: Ruf, was: string, code: unknown): string | undefined =>
  einloesen(c, was, code, (ziel) => ratenVersuchen(c, 'versuch', ziel))

function einloesen(
  c: Ruf,
  was: string,
  code: unknown,
  zaehlen: (ziel: string) => { zuViele?: Abweisung; stimmt: () => void },
): string | undefined {
  const offen = offener(c.get('zustand'), was)
  if (!offen)
    throw new Abweisung(400, t('abw.code_alt', 'Dieser Code gilt nicht mehr. Lass dir einen neuen schicken.'))
  // Half a code is a slip of the finger, not a guess.
  if (!/^\d{6}$/.test(text(code))) throw codeFalsch()
  const ziel = offen.an || was
  const { zuViele, stimmt } = zaehlen(ziel)
  if (hash(was + text(code)) !== offen.hash) throw codeFalsch()
  stimmt()
  const an = offen.ging.at(-1) ?? ''
  delete c.get('zustand').auth.codes[was]
  if (zuViele) return an
  codeGenutzt(c, ziel)
  return undefined
}

export const codeFalsch = () => new Abweisung(400, t('abw.code_falsch', 'Dieser Code stimmt nicht.'))

/** Whether a code that proves this is on its way. */
export const codeUnterwegs = (zustand: Zustand, was: string): boolean => offener(zustand, was) !== undefined

function offener({ auth }: Zustand, was: string) {
  const code = eintrag(auth.codes, was)
  return code && jetzt() < code.bis ? code : undefined
}
