import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { anschluss, gezaehlt, TAG, zuOft } from '../../bremsen'
import { hash } from '../../kennung'
import { t } from '../../texte'
import { anmeldungZu, mitgliedZu, type Ruf } from '../../umgebung'
import { geraetVon, kennt } from '../geraete/bekannte'
import { inhaberVon } from '../mitNummer'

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

/** An hour's wrong ones of one internet address, whomever they aim at: a whole school may be behind it. */
const JE_ANSCHLUSS = 300
const STUNDE = 60 * 60_000

type Art = keyof typeof GRENZEN

/** Where it counts, for how long, and how much goes there. */
interface Stelle {
  name: string
  jeMs: number
  hoechstens: number
  voll: () => Abweisung
}

/**
 * Counts a try at what `ziel` protects: a number, an address, or an account. The answer takes it back, for when it was
 * right. Devices that were signed in there before have tries of their own: strangers can't use those up.
 */
export function ratenZaehlen(c: Ruf, art: Art, ziel: string): () => void {
  const { langeGebremst } = c.get('zustand').betrieb
  const hier = stellen(c, art, ziel)
  const volle = hier.find(({ name, jeMs, hoechstens }) => gezaehlt(langeGebremst, name, jeMs).n >= hoechstens)
  if (volle) throw volle.voll()
  for (const { name, jeMs } of hier) {
    const { n, bis } = gezaehlt(langeGebremst, name, jeMs)
    langeGebremst[name] = { n: n + 1, bis }
  }
  return () => {
    for (const { name } of hier) abziehen(c, name, 1)
  }
}

/** The code has come back: those sent to this caller were none to annoy anybody. */
export function codeGenutzt(c: Ruf, ziel: string): void {
  const [alle, eigene] = stellen(c, 'code', ziel)
  const gesendet = c.get('zustand').betrieb.langeGebremst[eigene.name]?.n ?? 0
  for (const { name } of [alle, eigene]) abziehen(c, name, gesendet)
}

function abziehen(c: Ruf, name: string, n: number): void {
  const { langeGebremst } = c.get('zustand').betrieb
  const gezaehlt = langeGebremst[name]
  if (!gezaehlt) return
  if (gezaehlt.n > n) gezaehlt.n -= n
  else delete langeGebremst[name]
}

/** All callers together, and this one. The names are hashed, as numbers and addresses of strangers are in them. */
function stellen(c: Ruf, art: Art, genannt: string): [Stelle, Stelle, ...Stelle[]] {
  const ziel = genannt.toLowerCase()
  const { alle, einer } = GRENZEN[art]
  const geraet = bekanntes(c, ziel)
  if (geraet) {
    const hier = { jeMs: TAG, voll: morgenWieder }
    return [
      { ...hier, name: hash(`${art} bekannt ${ziel}`), hoechstens: alle },
      { ...hier, name: hash(`${art} bekannt ${ziel} ${geraet}`), hoechstens: 10 },
    ]
  }
  const von = anschluss(c)
  const hier = { jeMs: TAG, voll: anderswoWeiter }
  return [
    { ...hier, name: hash(`${art} ${ziel}`), hoechstens: alle },
    { ...hier, name: hash(`${art} ${ziel} ${von}`), hoechstens: einer },
    ...(art === 'versuch'
      ? [{ name: hash(`${art} ${von}`), jeMs: STUNDE, hoechstens: JE_ANSCHLUSS, voll: zuOft }]
      : []),
  ]
}

const morgenWieder = () =>
  new Abweisung(429, t('abw.heute_genug', 'Für heute waren das zu viele Versuche. Morgen geht es weiter.'))

const anderswoWeiter = () =>
  new Abweisung(
    429,
    t(
      'abw.heute_fremd',
      'Für heute waren das zu viele Versuche. Morgen geht es weiter, auf einem Gerät, auf dem du schon angemeldet warst, sofort.',
    ),
  )

/** The calling device, if it is or was signed in to the account behind this. */
function bekanntes(c: Ruf, ziel: string): string | undefined {
  const zustand = c.get('zustand')
  const inhaber = inhaberVon(zustand, ziel) ?? eintrag(zustand.mitglieder, ziel)
  if (!inhaber) return undefined
  const geraet = geraetVon(c)
  if (geraet && kennt(zustand, inhaber, geraet)) return geraet
  return mitgliedZu(c)?.id === inhaber.id ? anmeldungZu(c) : undefined
}
