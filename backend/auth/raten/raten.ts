import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { anschluss, gezaehlt, TAG, zuOft } from '../../bremsen'
import { hash } from '../../kennung'
import { t } from '../../texte'
import { anmeldungZu, mitgliedZu, type Ruf } from '../../umgebung'
import { geraetVon, kennt } from '../geraete/bekannte'
import { inhaberVon } from '../nummer/mitNummer'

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
  const { zuViele, stimmt } = ratenVersuchen(c, art, ziel)
  if (zuViele) throw zuViele
  return stimmt
}

/** The same where there is another way on once the day's are used up, mostly by strangers: `zuViele` says that they are. */
export function ratenVersuchen(c: Ruf, art: Art, ziel: string): { zuViele?: Abweisung; stimmt: () => void } {
  const { langeGebremst } = c.get('zustand').betrieb
  const alle = stellen(c, art, ziel)
  const volle = alle.filter(
    ({ name, jeMs, hoechstens }) => gezaehlt(langeGebremst, name, jeMs).n >= hoechstens,
  )
  // Who guesses at many is stopped, whatever other way there is.
  if (volle.some(({ jeMs }) => jeMs < TAG)) throw zuOft()
  const hier = volle.length ? alle.filter(({ jeMs }) => jeMs < TAG) : alle
  for (const { name, jeMs } of hier) {
    const { n, bis } = gezaehlt(langeGebremst, name, jeMs)
    langeGebremst[name] = { n: n + 1, bis }
  }
  const stimmt = () => {
    for (const { name } of hier) abziehen(c, name, 1)
  }
  return { zuViele: volle[0]?.voll(), stimmt }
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
  const perMail = art === 'versuch' && ziel.includes('@') ? linkGeht : undefined
  const geraet = bekanntes(c, ziel)
  if (geraet) {
    const hier = { jeMs: TAG, voll: perMail ?? morgenWieder }
    return [
      { ...hier, name: hash(`${art} bekannt ${ziel}`), hoechstens: alle },
      { ...hier, name: hash(`${art} bekannt ${ziel} ${geraet}`), hoechstens: 10 },
    ]
  }
  const von = anschluss(c)
  const hier = { jeMs: TAG, voll: perMail ?? anderswoWeiter }
  return [
    { ...hier, name: hash(`${art} ${ziel}`), hoechstens: alle },
    { ...hier, name: hash(`${art} ${ziel} ${von}`), hoechstens: einer },
    ...(art === 'versuch'
      ? [{ name: hash(`${art} ${von}`), jeMs: STUNDE, hoechstens: JE_ANSCHLUSS, voll: zuOft }]
      : []),
  ]
}

/** What can't be guessed needs no tries to be counted. */
const linkGeht = () =>
  new Abweisung(
    429,
    t(
      'abw.heute_link',
      'Heute wurden zu viele falsche Codes und Passwörter eingetippt, vielleicht von anderen. Tippe beim Anmelden auf «Passwort vergessen»: Mit dem Link aus der Mail kommst du sofort hinein.',
    ),
  )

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
