import { randomBytes } from 'node:crypto'
import { hash } from '../kennung'
import { nurLesen } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import { zugaengeBeenden } from '../lager/wessen'
import { text } from '../lesen'
import type { Mitglied } from '../mitglied'
import { getrennt } from '../trennung'
import { jetzt } from '../uhr'
import { anmeldungZu, type Ruf, tokenHash } from '../umgebung'
import type { Zustand } from '../zustand'
import { alterPruefen } from './beitritt/zuJung'
import { verbundene } from './konten/verbundene'
import type { Sitzung } from './typen'

/** More devices nobody has: the one longest unused makes room. */
const GERAETE_MAX = 50

/** What vouches for a sign-in: a proof that the person has brought, or whatever did for the device that lets it in. */
type Buerge = 'beweis' | Pick<Sitzung, 'durch' | 'anfragen' | 'aus' | 'verknuepft'>

/** Signs the member in on one more device, which not every road names. */
export function anmelden(
  { auth }: Zustand,
  mitglied: Mitglied,
  buerge: Buerge,
  geraet: unknown = '',
  token = randomBytes(32).toString('base64url'),
): { token: string } {
  alterPruefen(mitglied)
  auth.sitzungen[hash(token)] = {
    mitglied: mitglied.id,
    geraet: text(geraet).slice(0, 60),
    seit: jetzt(),
    zuletzt: jetzt(),
    ...(buerge !== 'beweis' && buerge),
  }
  mitglied.zuletzt = jetzt()
  const seine = Object.entries(nurLesen(auth.sitzungen)).filter(([, eine]) => eine.mitglied === mitglied.id)
  const letzte = seine.reverse().sort(([, a], [, b]) => b.zuletzt - a.zuletzt)
  for (const [alte] of letzte.slice(GERAETE_MAX)) delete auth.sitzungen[alte]
  return { token }
}

const UEBERGANG_MS = 10 * 60_000

/**
 * The device's sign-in goes on under a new token: the account has become another, or the person's next one has its
 * turn. What is on its way with the old token still arrives. Whoever ends the sign-in ends both.
 */
export function erneuern(c: Ruf, mitglied: Mitglied): { token: string } {
  const zustand = c.get('zustand')
  const { sitzungen } = zustand.auth
  const anfang = anmeldungZu(c)
  const { geraet, durch, anfragen } = sitzungen[tokenHash(c)] ?? {}
  for (const [id, sitzung] of Object.entries(sitzungen)) {
    if (id === anfang || sitzung.anfang === anfang) sitzung.bis ??= jetzt() + UEBERGANG_MS
  }
  const neu = anmelden(zustand, mitglied, { durch, anfragen }, geraet)
  const sitzung = sitzungen[hash(neu.token)]
  if (sitzung) sitzung.anfang = anfang
  return neu
}

/** Ends the sign-in under all its tokens. */
export const abmelden = (c: Ruf): void => beenden(c.get('zustand'), anmeldungZu(c))

/** Ends a sign-in of this person from another device: it can't come back by anything that it has made. */
export function aussperren(zustand: Zustand, wer: string, anmeldung: string): void {
  for (const [id, { anfang, mitglied, kennung }] of Object.entries(zustand.auth.sitzungen)) {
    if (kennung && [id, anfang].includes(anmeldung)) delete zustand.auth.bekannte[mitglied]?.[kennung]
  }
  beenden(zustand, anmeldung)
  const alle = verbundene(zustand, wer)
  verschliessen(zustand, alle)
  for (const eines of alle) getrennt(zustand, 'abgemeldet', { wer: eines, von: anmeldung })
}

/** The account becomes part of another, into which nobody has let its devices but the one that stays. */
export function andereAbmelden(zustand: Zustand, wer: string, bleibt: string): void {
  for (const [id, { mitglied, anfang = id }] of Object.entries(nurLesen(zustand.auth.sitzungen))) {
    if (mitglied === wer && anfang !== bleibt) beenden(zustand, anfang)
  }
  verschliessen(zustand, [wer])
}

/** What is of a device that has signed out by itself goes too: it may have been this one. */
const verschliessen = (zustand: Zustand, wer: readonly string[]): void =>
  zugaengeBeenden(zustand, wer, ({ anmeldung }) => anmeldung !== undefined && gilt(zustand, anmeldung))

const nachAnfang = verzeichnis<Sitzung>(({ anfang }) => anfang)

/** Whether a sign-in still stands, under whichever token. The first one bears its name. */
export function gilt({ auth: { sitzungen } }: Zustand, anmeldung: string): boolean {
  const erste = nurLesen(sitzungen)[anmeldung]
  return (erste && !erste.anfang) || nachAnfang(sitzungen, anmeldung).length > 0
}

export function beenden({ auth: { sitzungen } }: Zustand, anmeldung: string): void {
  for (const [id, { anfang, aus }] of Object.entries(sitzungen)) {
    if ([id, anfang, aus].includes(anmeldung)) delete sitzungen[id]
  }
}

/** On every device, for this account and the others of the same person. Nothing opens them any more but a new proof. */
export function ueberallAbmelden(zustand: Zustand, wer: string): void {
  const { auth } = zustand
  const alle = verbundene(zustand, wer)
  for (const id of alle) delete auth.bekannte[id]
  for (const [id, { mitglied }] of Object.entries(auth.sitzungen)) {
    if (alle.includes(mitglied)) delete auth.sitzungen[id]
  }
  verschliessen(zustand, alle)
  for (const eines of alle) getrennt(zustand, 'abgemeldet', { wer: eines })
}
