/**
 * Learns from the sentences in backend/pimo/gefahr/saetze what a cry for help sounds like. A new sentence needs no more
 * than its line there: this runs before the back end starts or is tested.
 */
import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { gewogen, type Merkmal, merkmale, PLAETZE } from '../../backend/pimo/gefahr/merkmale'
import { istSprache } from '../../src/texts/sprachen'

const ORDNER = 'backend/pimo/gefahr'
const ZIEL = `${ORDNER}/gemacht/gewichte.json`

/** The weights are kept as whole numbers, this many to one. */
const EINS = 100

export interface Beispiel {
  ruf: boolean
  gehoert: Merkmal[]
}

/** The table of a language: "ruf" or "harmlos", a tab, and the sentence. Dialects are German. */
export const beispieleIn = (ordner: string): (Beispiel & { sprache: string; satz: string })[] =>
  readdirSync(ordner)
    .filter((name) => name.endsWith('.tsv'))
    .flatMap((name) => {
      const sprache = name.slice(0, -4)
      const zeilen = readFileSync(`${ordner}/${name}`, 'utf8').trim().split('\n')
      return zeilen.map((zeile) => {
        const [was, satz = ''] = zeile.split('\t')
        const gehoert = merkmale(satz, istSprache(sprache) ? sprache : 'de')
        return { sprache, satz, ruf: was === 'ruf', gehoert }
      })
    })

/** Logistic regression: each sentence that is heard wrongly moves the weights of its features a little. */
export function lernen(beispiele: readonly Beispiel[]): Float64Array {
  const gewichte = new Float64Array(PLAETZE + 1)
  const bewegt = new Float64Array(PLAETZE + 1).fill(1e-6)
  const schieben = (platz: number, wie: number) => {
    bewegt[platz] = (bewegt[platz] ?? 0) + wie * wie
    gewichte[platz] = (gewichte[platz] ?? 0) - (0.1 * wie) / Math.sqrt(bewegt[platz] ?? 1)
  }
  for (let runde = 0; runde < 30; runde++) {
    for (const { ruf, gehoert } of gemischt(beispiele, runde)) {
      const fehler = 1 / (1 + Math.exp(-gewogen(gewichte, gehoert))) - Number(ruf)
      for (const { platz, anteil } of gehoert)
        schieben(platz, fehler * anteil + 1e-3 * (gewichte[platz] ?? 0))
      schieben(PLAETZE, fehler)
    }
  }
  return gewichte
}

/** In another order each time, and in the same on every machine. */
const gemischt = <T>(alle: readonly T[], runde: number): T[] =>
  alle
    .map((eines, i) => [((i + 1) * (2 * runde + 7919)) % 10_007, eines] as const)
    .sort(([a], [b]) => a - b)
    .map(([, eines]) => eines)

function machen() {
  const quellen = readdirSync(ORDNER, { recursive: true, encoding: 'utf8' })
    .filter((name) => /^(merkmale|wort|felder|saetze).*\./.test(name))
    .sort()
    .map((name) => `${ORDNER}/${name}`)
  const stand = createHash('sha256')
  for (const datei of [...quellen, __filename]) stand.update(readFileSync(datei))
  const aus = stand.digest('hex')
  if (existsSync(ZIEL) && JSON.parse(readFileSync(ZIEL, 'utf8')).aus === aus) return
  const gewichte = Array.from(lernen(beispieleIn(`${ORDNER}/saetze`)), (eines) => Math.round(eines * EINS))
  mkdirSync(`${ORDNER}/gemacht`, { recursive: true })
  writeFileSync(ZIEL, `${JSON.stringify({ aus, eins: EINS, gewichte })}\n`)
}

if (process.argv[1]?.endsWith('rufe.ts')) machen()
