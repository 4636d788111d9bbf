import { randomBytes } from 'node:crypto'
import { deleteCookie, getCookie, setCookie } from 'hono/cookie'
import { eintrag } from '../../../src/shell/eintrag'
import { gilt } from '../../auth/sitzungen'
import { TAG } from '../../bremsen'
import { hash } from '../../kennung'
import { sprache } from '../../texte'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import { eigeneWebsite } from '../../website/website'
import type { Portalsitzung } from './typen'

const KEKS = 'velun_betrieb'
/** The member's own sign-in on the website is another one, and not sent along here. */
const path = '/betriebsportal'

/** Signs this browser in to the portal, beside whoever is signed in on the website. */
export function imPortalAnmelden(
  c: Ruf,
  email: string,
  durch: Pick<Portalsitzung, 'mitglied' | 'anmeldung'> = { mitglied: '', anmeldung: '' },
): void {
  const { sitzungen, zugaenge } = c.get('zustand').partnerportal
  const zugang = eintrag(zugaenge, email)
  if (zugang) zugang.sprache = sprache()
  const token = randomBytes(32).toString('base64url')
  sitzungen[hash(token)] = { email, ...durch, bis: jetzt() + TAG }
  setCookie(c, KEKS, token, {
    path,
    httpOnly: true,
    sameSite: 'Lax',
    secure: eigeneWebsite(c).startsWith('https'),
  })
}

/** The access that this browser is signed in with. */
export function imPortal(c: Ruf): string | undefined {
  const zustand = c.get('zustand')
  const { sitzungen, verbindungen } = zustand.partnerportal
  const sitzung = eintrag(sitzungen, hash(getCookie(c, KEKS) ?? ''))
  if (!sitzung || sitzung.bis < jetzt()) return undefined
  const { email, mitglied, anmeldung } = sitzung
  // Who came by the link stays no longer than the link, nor than the phone is signed in.
  const steht = !mitglied || (verbindungen[mitglied]?.email === email && gilt(zustand, anmeldung))
  return steht ? email : undefined
}

export function imPortalAbmelden(c: Ruf): void {
  delete c.get('zustand').partnerportal.sitzungen[hash(getCookie(c, KEKS) ?? '')]
  deleteCookie(c, KEKS, { path })
}
