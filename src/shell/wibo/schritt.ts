import type { WiboSchritt, WiboStand } from './typen'

/** The step that the guide is at; an unknown one is the first. */
export const schrittVon = ({ schritte, schritt }: WiboStand): WiboSchritt | undefined =>
  schritte.find(({ id }) => id === schritt) ?? schritte[0]
