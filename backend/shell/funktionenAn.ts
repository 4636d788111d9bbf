import type { Funktion } from '../../src/shell/typen'

/** The features that every member has; the others join as their screens are built. */
export const FUNKTIONEN_AN: readonly Funktion[] = ['gratis_chat', 'telefon_findbar_vorgabe']
