import { randomBytes } from 'node:crypto'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { hash } from '../kennung'
import { text } from '../lesen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import type { Zwischenschritt } from './typen'

const GUELTIG_MS = 30 * 60_000

/** A token with which a confirmed number goes on to its next step. */
export function zwischenschritt({ auth }: Zustand, schritt: Omit<Zwischenschritt, 'bis'>): string {
  const token = randomBytes(24).toString('base64url')
  auth.zwischen[hash(token)] = { ...schritt, bis: jetzt() + GUELTIG_MS }
  return token
}

export function zwischenschrittOffen(
  { auth }: Zustand,
  art: Zwischenschritt['art'],
  token: unknown,
): Zwischenschritt | undefined {
  const schritt = eintrag(auth.zwischen, hash(text(token)))
  return schritt?.art === art && jetzt() <= schritt.bis ? schritt : undefined
}

export function zwischenschrittLesen(
  zustand: Zustand,
  art: Zwischenschritt['art'],
  token: unknown,
): Zwischenschritt {
  const schritt = zwischenschrittOffen(zustand, art, token)
  if (!schritt) {
    throw new Abweisung(
      400,
      t('abw.nummer_alt', 'Das ist zu lange her. Bitte bestätige deine Nummer noch einmal.'),
    )
  }
  return schritt
}

export function zwischenschrittBeenden({ auth }: Zustand, token: unknown): void {
  delete auth.zwischen[hash(text(token))]
}
