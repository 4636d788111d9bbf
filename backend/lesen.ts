import { Abweisung } from './Abweisung'
import { t } from './texte'

/**
 * Single values out of a call's body, as the type that they must have. Nothing is as good as missing. `String()`
 * and `Number()` are no help here: they throw on some objects, and turn others into something that looks right.
 */
export const text = (wert: unknown): string => ohneFehler(wert, typeof wert === 'string', '')

/** Also one written as a text, as ids are in an address. */
export function zahl(wert: unknown): number {
  const gelesen = typeof wert === 'string' ? Number(wert || Number.NaN) : wert
  return ohneFehler(gelesen, Number.isFinite(gelesen), 0)
}

export const wahr = (wert: unknown): boolean => ohneFehler(wert, typeof wert === 'boolean', false)

function ohneFehler<T>(wert: unknown, passt: boolean, fehlt: T): T {
  if (wert === undefined || wert === null) return fehlt
  if (!passt) throw new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))
  return wert as T
}

/** Deeper than any screen's record. What walks through it may then call itself. */
const TIEFE = 20

export const zuTief = (wert: unknown, noch = TIEFE): boolean =>
  typeof wert === 'object' &&
  wert !== null &&
  (noch === 0 || Object.values(wert).some((teil) => zuTief(teil, noch - 1)))
