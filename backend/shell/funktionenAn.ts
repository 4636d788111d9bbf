import type { Funktion } from '../../src/shell/typen'
import type { Mitglied } from '../mitglied'

/** Every member has all features but this one: their tabs have room, and "Mehr" would put two of them a tap further. */
const AUS: readonly Funktion[] = ['leiste_mehr']

export const funktionAn = (funktion: Funktion, mitglied?: Mitglied): boolean =>
  mitglied?.funktionen[funktion] ?? !AUS.includes(funktion)
