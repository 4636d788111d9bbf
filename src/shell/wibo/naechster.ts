import type { WiboSchritt } from './typen'

/**
 * Where the guide goes on by itself: nowhere while the step has its target on this screen, else to the first later one
 * that has. It never goes back.
 */
export function naechster(
  schritte: readonly WiboSchritt[],
  jetzt: WiboSchritt,
  ziele: readonly string[],
): WiboSchritt | undefined {
  return istHier(jetzt, ziele) ? undefined : spaeter(schritte, jetzt).find((einer) => istHier(einer, ziele))
}

/**
 * Where a tap leads on: "ende" after the last step, and nowhere from the last one of a screen. The next is done on
 * another one, which the step itself leads to.
 */
export function beimTipp(
  schritte: readonly WiboSchritt[],
  jetzt: WiboSchritt,
  ziele: readonly string[],
): WiboSchritt | 'ende' | undefined {
  const danach = spaeter(schritte, jetzt)
  const [erster] = danach
  if (!erster) return 'ende'
  const dort = danach.find((einer) => istHier(einer, ziele))
  if (dort) return dort
  return erster.app_ziel && istHier(jetzt, ziele) ? undefined : erster
}

const spaeter = (schritte: readonly WiboSchritt[], jetzt: WiboSchritt) =>
  schritte.slice(schritte.indexOf(jetzt) + 1)

const istHier = ({ app_ziel }: WiboSchritt, ziele: readonly string[]): boolean =>
  Boolean(app_ziel && ziele.includes(app_ziel))
