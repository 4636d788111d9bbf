import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { anschluss, gezaehlt, TAG } from '../../bremsen'
import { hash } from '../../kennung'
import { t } from '../../texte'
import { type Anfrage, anmeldungZu, mitgliedZu } from '../../umgebung'
import { mitEmail } from '../adresse'
import { geraetVon, kennt } from '../geraete/bekannte'
import { mitNummer } from '../mitNummer'

/**
 * A day's wrong codes and passwords, and codes that were sent and not used. All who aim at the same number, address or
 * account share them, and one of them gets but a part, so that nobody locks the others out alone.
 */
const GRENZEN = {
  versuch: { alle: 50, einer: 10 },
  code: { alle: 10, einer: 5 },
  /** A device that would like to be let in by another. */
  anfrage: { alle: 50, einer: 10 },
} as const

/** Wrong ones of one internet address a day, whomever they aim at. */
const JE_ANSCHLUSS = 300

type Art = keyof typeof GRENZEN

/**
 * Counts a try at what `ziel` protects: a number, an address, or an account. The answer takes it back, for when it was
 * right. Devices that were signed in there before have tries of their own: strangers can't use those up.
 */
export function ratenZaehlen(c: Anfrage, art: Art, ziel: string): () => void {
  const { langeGebremst } = c.get('zustand').betrieb
  const plaetze = stellen(c, art, ziel)
  for (const [stelle, hoechstens] of plaetze) {
    if (gezaehlt(langeGebremst, stelle, TAG).n < hoechstens) continue
    throw new Abweisung(
      429,
      t(
        'abw.heute_genug',
        'Für heute waren das zu viele Versuche. Auf einem Gerät, auf dem du schon angemeldet warst, kommst du weiter hinein, sonst morgen wieder.',
      ),
    )
  }
  for (const [stelle] of plaetze) {
    const { n, bis } = gezaehlt(langeGebremst, stelle, TAG)
    langeGebremst[stelle] = { n: n + 1, bis }
  }
  return () => {
    for (const [stelle] of plaetze) abziehen(c, stelle, 1)
  }
}

/** The code has come back: those sent to this caller were none to annoy anybody. */
export function codeGenutzt(c: Anfrage, ziel: string): void {
  const [alle, eigene] = stellen(c, 'code', ziel).map(([stelle]) => stelle)
  const gesendet = c.get('zustand').betrieb.langeGebremst[eigene ?? '']?.n ?? 0
  for (const stelle of [alle, eigene]) if (stelle) abziehen(c, stelle, gesendet)
}

function abziehen(c: Anfrage, stelle: string, n: number): void {
  const { langeGebremst } = c.get('zustand').betrieb
  const gezaehlt = langeGebremst[stelle]
  if (!gezaehlt) return
  if (gezaehlt.n > n) gezaehlt.n -= n
  else delete langeGebremst[stelle]
}

/** Where it counts, each with how much goes there. Hashed, as numbers and addresses of strangers are in it. */
function stellen(c: Anfrage, art: Art, genannt: string): [string, number][] {
  const ziel = genannt.toLowerCase()
  const { alle, einer } = GRENZEN[art]
  const bekannt = bekanntes(c, ziel)
  const [kreis, wer] = bekannt ? ['bekannt', bekannt] : ['fremd', anschluss(c)]
  return [
    [hash(`${art} ${kreis} ${ziel}`), alle],
    [hash(`${art} ${kreis} ${ziel} ${wer}`), bekannt ? 10 : einer],
    ...(art === 'versuch' && !bekannt ? [[hash(`${art} ${wer}`), JE_ANSCHLUSS] as [string, number]] : []),
  ]
}

/** The calling device, if it is or was signed in to the account behind this. */
function bekanntes(c: Anfrage, ziel: string): string | undefined {
  const zustand = c.get('zustand')
  const inhaber = ziel.includes('@')
    ? mitEmail(zustand, ziel)
    : (mitNummer(zustand, ziel) ?? eintrag(zustand.mitglieder, ziel))
  if (!inhaber) return undefined
  const geraet = geraetVon(c)
  if (geraet && kennt(zustand, inhaber, geraet)) return geraet
  return mitgliedZu(c)?.id === inhaber.id ? anmeldungZu(c) : undefined
}
