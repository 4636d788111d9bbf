import { randomBytes } from 'node:crypto'
import { hash } from '../kennung'
import { text } from '../lesen'
import type { Mitglied } from '../mitglied'
import { jetzt } from '../uhr'
import { type Anfrage, anmeldungZu, tokenHash } from '../umgebung'
import type { Zustand } from '../zustand'

/** Signs the member in on one more device, which not every road names. */
export function anmelden(
  { auth }: Zustand,
  mitglied: Mitglied,
  geraet: unknown = '',
  token = randomBytes(32).toString('base64url'),
): { token: string } {
  auth.sitzungen[hash(token)] = {
    mitglied: mitglied.id,
    geraet: text(geraet).slice(0, 60),
    seit: jetzt(),
  }
  mitglied.zuletzt = jetzt()
  return { token }
}

const UEBERGANG_MS = 10 * 60_000

/** The same sign-in goes on under a new token, as when the account has become another. */
export function erneuern(c: Anfrage, mitglied: Mitglied): { token: string } {
  const zustand = c.get('zustand')
  const { sitzungen } = zustand.auth
  const bisher = sitzungen[tokenHash(c)]
  const neu = anmelden(zustand, mitglied, bisher?.geraet)
  const sitzung = sitzungen[hash(neu.token)]
  if (sitzung) sitzung.anfang = anmeldungZu(c)
  if (bisher) bisher.bis = jetzt() + UEBERGANG_MS
  return neu
}

/** Ends the sign-in under all its tokens. */
export function abmelden(c: Anfrage): void {
  const { sitzungen } = c.get('zustand').auth
  const diese = anmeldungZu(c)
  for (const [id, { anfang }] of Object.entries(sitzungen)) {
    if (id === diese || anfang === diese) delete sitzungen[id]
  }
}

/** On every device, and no key of a device opens the account any more. */
export function ueberallAbmelden({ auth, geraete }: Zustand, wer: string): void {
  for (const tabelle of [auth.sitzungen, geraete.schluessel, geraete.anfragen]) {
    for (const [id, { mitglied }] of Object.entries(tabelle)) if (mitglied === wer) delete tabelle[id]
  }
}
