import { createHash } from 'node:crypto'
import type { Aufgabe } from '../../src/auth/typen'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { neueId } from '../kennung'
import { text } from '../lesen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

const BITS = 12
const GUELTIG_S = 300

export function aufgabeStellen({ auth }: Zustand): Aufgabe {
  const aufgabe = neueId()
  auth.aufgaben[aufgabe] = { bits: BITS, bis: jetzt() + GUELTIG_S * 1000 }
  return { aufgabe, bits: BITS, min_s: 0, gueltig_s: GUELTIG_S }
}

/** Each puzzle pays for one request. */
export function aufgabePruefen({ auth }: Zustand, aufgabe: unknown, loesung: unknown): void {
  const gestellt = eintrag(auth.aufgaben, aufgabe)
  delete auth.aufgaben[text(aufgabe)]
  const wort = createHash('sha256')
    .update(`${text(aufgabe)}:${text(loesung)}`)
    .digest()
    .readUInt32BE()
  if (!gestellt || jetzt() > gestellt.bis || wort >>> (32 - gestellt.bits) !== 0) {
    throw new Abweisung(400, t('abw.zu_lange', 'Das hat zu lange gedauert. Bitte versuche es noch einmal.'))
  }
}
