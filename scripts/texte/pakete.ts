import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import type { Texte } from '../../src/texts/pakete'
import { CODES, type Sprache } from '../../src/texts/sprachen'
import { fundstellen } from './aufrufe'
import { gezeigt, type Katalog } from './katalog'
import { startDateien } from './start'

const ORDNER = 'src/texts/gemacht'

/** Writes two packages for each language, what the first screens say and the rest, and one with all for the back end. */
export function paketeSchreiben(katalog: Katalog): void {
  mkdirSync(`${ORDNER}/start`, { recursive: true })
  const schluessel = [...katalog.deutsch.keys()].sort()
  const { app, backend } = katalog
  const fuerApp = schluessel.filter(app.liest)
  const fuerBackend = schluessel.filter(backend.liest)
  const amStart = fundstellen(startDateien()).liest

  const alle: Record<string, Record<string, string>> = {}
  for (const code of CODES) {
    const texte = (auswahl: string[]) =>
      auswahl.map((einer) => [einer, gesetzt(gezeigt(katalog, einer, code), code)] as const)
    // German stands at the calls: its package holds the rest, and so does not weigh on the start.
    const noetig = code === 'de' ? fuerApp.filter((einer) => !app.kommtAus(einer)) : fuerApp
    schreiben(`start/${code}`, baum(texte(noetig.filter(amStart))))
    schreiben(code, baum(texte(noetig.filter((einer) => !amStart(einer)))))
    alle[code] = Object.fromEntries(texte(fuerBackend))
  }
  schreiben('backend', alle)
}

/** French has a space before these signs, at which no line may end. */
const gesetzt = (text: string, code: Sprache): string =>
  code === 'fr' ? text.replace(/ (?=[:;?!»])|(?<=«) /g, '\u00a0') : text

function schreiben(name: string, inhalt: object): void {
  const datei = `${ORDNER}/${name}.json`
  const text = `${JSON.stringify(inhalt)}\n`
  // An unchanged file keeps its time: whoever watches it has nothing to do.
  if (existsSync(datei) && readFileSync(datei, 'utf8') === text) return
  // In one step, as bundles and tests may begin at the same time.
  writeFileSync(`${datei}.${process.pid}`, text)
  renameSync(`${datei}.${process.pid}`, datei)
}

/** Dotted keys as nested groups. */
export function baum(texte: Iterable<readonly [string, string]>): Texte {
  type Ast = { [name: string]: string | Ast }
  const wurzel: Ast = {}
  for (const [schluessel, text] of texte) {
    const namen = schluessel.split('.')
    const letzter = namen.pop() ?? ''
    let ort = wurzel
    for (const name of namen) {
      ort[name] ??= {}
      const naechster = ort[name]
      if (typeof naechster === 'string') throw new Error(`${schluessel}: ${name} ist schon ein Text`)
      ort = naechster
    }
    ort[letzter] = text
  }
  return wurzel
}
