import { randomBytes } from 'node:crypto'
import { hash } from '../kennung'
import { text } from '../lesen'
import type { Mitglied } from '../mitglied'
import { jetzt } from '../uhr'
import { type Anfrage, anmeldungZu, tokenHash } from '../umgebung'
import type { Zustand } from '../zustand'
import { verbundene } from './konten/verbundene'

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
    zuletzt: jetzt(),
  }
  mitglied.zuletzt = jetzt()
  return { token }
}

const UEBERGANG_MS = 10 * 60_000

/** The same sign-in goes on under a new token, as when the account has become another. */
export function erneuern(c: Anfrage, mitglied: Mitglied): { token: string } {
  const diese = anmeldungZu(c)
  const neu = abloesen(c, mitglied)
  const sitzung = c.get('zustand').auth.sitzungen[hash(neu.token)]
  if (sitzung) sitzung.anfang = diese
  return neu
}

/** The device goes on with another account of the same person. */
export function wechseln(c: Anfrage, mitglied: Mitglied): { token: string } {
  const diese = anmeldungZu(c)
  const neu = abloesen(c, mitglied)
  // The key of this device follows the device.
  for (const schluessel of Object.values(c.get('zustand').geraete.schluessel)) {
    if (schluessel.anmeldung === diese) schluessel.anmeldung = hash(neu.token)
  }
  return neu
}

/** A new token takes over from the call's own, with which what is on its way still arrives. */
function abloesen(c: Anfrage, mitglied: Mitglied): { token: string } {
  const zustand = c.get('zustand')
  const bisher = zustand.auth.sitzungen[tokenHash(c)]
  const neu = anmelden(zustand, mitglied, bisher?.geraet)
  if (bisher) bisher.bis = jetzt() + UEBERGANG_MS
  return neu
}

/** Ends the sign-in under all its tokens. */
export const abmelden = (c: Anfrage): void => beenden(c.get('zustand'), anmeldungZu(c))

/** Ends a sign-in of this person from another device: it can't come back by its key either. */
export function aussperren(zustand: Zustand, wer: string, anmeldung: string): void {
  beenden(zustand, anmeldung)
  const alle = verbundene(zustand, wer)
  const { schluessel } = zustand.geraete
  const offene = new Set(Object.entries(zustand.auth.sitzungen).map(([id, { anfang }]) => anfang ?? id))
  for (const [id, { mitglied, anmeldung }] of Object.entries(schluessel)) {
    // One whose device has signed out since may be this device's too.
    if (alle.includes(mitglied) && !offene.has(anmeldung)) delete schluessel[id]
  }
}

function beenden({ auth: { sitzungen } }: Zustand, anmeldung: string): void {
  for (const [id, { anfang }] of Object.entries(sitzungen)) {
    if (id === anmeldung || anfang === anmeldung) delete sitzungen[id]
  }
}

/**
 * On every device. No key, mailed link or half-finished sign-in opens the account any more either, nor another one of
 * the same person's.
 */
export function ueberallAbmelden(zustand: Zustand, wer: string): void {
  const { auth, geraete, kennwort, sozial } = zustand
  const alle = verbundene(zustand, wer)
  const wege = [
    auth.sitzungen,
    auth.zwischen,
    geraete.schluessel,
    geraete.anfragen,
    kennwort.links,
    sozial.offene,
  ]
  for (const tabelle of wege) {
    for (const [id, { mitglied }] of Object.entries(tabelle)) {
      if (mitglied && alle.includes(mitglied)) delete tabelle[id]
    }
  }
}
