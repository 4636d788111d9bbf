import type { Signalart } from '../../src/calls/typen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { text } from '../lesen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, type Ruf } from '../umgebung'

const ARTEN: readonly string[] = ['angebot', 'antwort', 'ice', 'ende'] satisfies Signalart[]

/** An offer with every codec has some 10,000 characters. */
const MAX = 100_000

/** What one device has for another, and in a call of several for whom. */
export async function signalLesen(c: Ruf) {
  const { art, daten, an, an_kennung } = await koerper<{
    art: string
    daten: string
    an: string
    an_kennung: string
  }>(c)
  if (!ARTEN.includes(text(art)) || text(daten).length > MAX) {
    throw new Abweisung(400, t('abw.angaben', 'Diese Angaben können wir so nicht lesen.'))
  }
  bremsen(c, 'signal', 5000)
  return { art: art as Signalart, daten: text(daten), an: text(an), an_kennung: text(an_kennung) }
}

/** So much of one member's may wait in a call: all that a device says while the other is out of reach, several times. */
const WARTEND = 500_000

/** What a signal takes besides its letters. */
const HUELLE = 100

/** Takes out what nobody will fetch any more. */
export function wegwerfen<S>(kasten: { signale: S[] }, weg: (signal: S) => boolean): void {
  const bleibt = kasten.signale.filter((signal) => !weg(signal))
  if (bleibt.length < kasten.signale.length) kasten.signale = bleibt
}

/**
 * The next signal's number, where there is room for one more. It comes from the clock: after a restart, which empties the
 * boxes, they still rise.
 */
export function naechsteNummer(
  kasten: { signale: readonly { von: string; daten: string }[]; nummer: number },
  von: string,
): number {
  const meine = kasten.signale.filter((signal) => signal.von === von)
  if (meine.reduce((summe, { daten }) => summe + daten.length + HUELLE, 0) > WARTEND) {
    throw new Abweisung(429, t('abw.zu_oft', 'Das war etwas viel auf einmal. Bitte warte ein paar Minuten.'))
  }
  kasten.nummer = Math.max(kasten.nummer + 1, jetzt())
  return kasten.nummer
}
