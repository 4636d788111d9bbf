import type { Signalart } from '../../src/calls/typen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { text } from '../lesen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { type Anfrage, koerper } from '../umgebung'

const ARTEN: readonly string[] = ['angebot', 'antwort', 'ice', 'ende'] satisfies Signalart[]

/** An offer with every codec has some 10,000 characters. */
const MAX = 100_000

/** What one device has for another, and in a call of several for whom. */
export async function signalLesen(c: Anfrage) {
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

/** From the clock: after a restart, which empties the boxes, they still rise. */
export const naechsteNummer = (signale: readonly { id: number }[]): number =>
  Math.max((signale.at(-1)?.id ?? 0) + 1, jetzt())
