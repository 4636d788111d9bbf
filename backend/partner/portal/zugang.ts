import { randomBytes } from 'node:crypto'
import { KENNWORT_MIN } from '../../../src/auth/grenzen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { adresseLesen } from '../../auth/adresse'
import { senden } from '../../auth/ausgang'
import { gehasht, gleich, kennworte, kennwortHashen } from '../../auth/kennwort/hashen'
import { codeGenutzt, ratenVersuchen, ratenZaehlen } from '../../auth/raten/raten'
import { bremsen, MINUTE, TAG, VIELE } from '../../bremsen'
import { finden } from '../../finden'
import { hash } from '../../kennung'
import { nurLesen } from '../../lager/beobachten'
import { text } from '../../lesen'
import { inSprache, sprache, t } from '../../texte'
import { jetzt } from '../../uhr'
import { nochAngemeldet, type Ruf } from '../../umgebung'
import { websiteFuerMails } from '../../website/website'
import type { Zustand } from '../../zustand'
import type { Portallink } from './typen'

const GILT_MS = 60 * MINUTE
/** A business has to talk it over first. */
export const BEDENKZEIT_MS = 14 * TAG

/** The businesses that an access is for: those which are reached by its address. */
export const betriebeVon = ({ partner }: Zustand, email: string) =>
  Object.entries(nurLesen(partner.betriebe)).filter(([, betrieb]) => email !== '' && betrieb.email === email)

/** Runs within the language of the access; one that nobody has used yet has none. */
export const inSpracheVon = <T>({ partnerportal }: Zustand, email: string, tun: () => T): T =>
  inSprache(eintrag(partnerportal.zugaenge, email)?.sprache, tun)

/** The address of the access that this is the password of; ends the call where it isn't. */
export async function zugangPruefen(c: Ruf, email: unknown, passwort: unknown): Promise<string> {
  const { zugaenge } = c.get('zustand').partnerportal
  const adresse = adresseLesen(email)
  const kennwort = text(passwort)
  bremsen(c, 'betriebszugang', VIELE)
  const stimmt = ratenZaehlen(c, 'versuch', adresse)
  const gespeichert = () => eintrag(zugaenge, adresse)
  // Whether an address has an access must not show in the time that the answer takes.
  const versuch = await kennworte(c, () => gehasht(kennwort, gespeichert()?.salz ?? 'niemand'))
  nochAngemeldet(c)
  if (!gleich(versuch, gespeichert()?.hash ?? '')) {
    throw new Abweisung(400, t('abw.betriebszugang', 'E-Mail oder Passwort stimmt nicht.'))
  }
  stimmt()
  return adresse
}

/** A link to set the password by, which only who reads the mails of the address should see. */
export function linkMachen({ partnerportal }: Zustand, link: Omit<Portallink, 'bis'>): string {
  const code = randomBytes(24).toString('base64url')
  partnerportal.links[hash(code)] = { ...link, bis: jetzt() + (link.bewerbung ? BEDENKZEIT_MS : GILT_MS) }
  return `/betriebsportal/zugang/${code}`
}

/** The answer is the same whether the address has a business or not. */
export function linkSenden(c: Ruf, email: unknown): string {
  const zustand = c.get('zustand')
  const an = adresseLesen(email)
  bremsen(c, 'betriebslink', VIELE)
  const { zuViele } = ratenVersuchen(c, 'code', an)
  // Once strangers have used up the day's, one an hour still goes out, as long as it holds.
  const gesendet = Object.values(zustand.partnerportal.links).some(
    (link) => link.an === an && !link.bewerbung && jetzt() < link.bis,
  )
  if (betriebeVon(zustand, an).length && !(zuViele && gesendet)) {
    const link = websiteFuerMails() + linkMachen(zustand, { an })
    const worte = t('mail.betrieb_passwort', 'Hier setzt du das Passwort für dein Partner-Portal: {link}', {
      link,
    })
    senden(zustand, { an, kanal: 'email', text: worte })
  }
  return t('pp.link_weg', 'Gehört zu dieser Adresse ein Betrieb, ist der Link unterwegs.')
}

export const linkFinden = ({ partnerportal }: Zustand, code: string): Portallink => {
  const alt = t('abw.link_alt', 'Dieser Link gilt nicht mehr. Lass dir einen neuen schicken.')
  const link = finden(partnerportal.links, hash(code), alt)
  if (link.bis < jetzt()) throw new Abweisung(404, alt)
  return link
}

/** Sets the password of the access, which may be a new one. Whoever got in by the old one is out. */
export async function passwortSetzen(c: Ruf, code: string, passwort: unknown): Promise<Portallink> {
  const zustand = c.get('zustand')
  const { zugaenge, verbindungen, sitzungen, links } = zustand.partnerportal
  const kennwort = text(passwort)
  bremsen(c, 'betriebspasswort', VIELE)
  linkFinden(zustand, code)
  if (kennwort.length < KENNWORT_MIN) {
    const worte = t('ui.pw_kurz', 'Das Passwort braucht mindestens {n} Zeichen.', { n: KENNWORT_MIN })
    throw new Abweisung(400, worte)
  }
  const neues = await kennworte(c, () => kennwortHashen(kennwort))
  // Again, as somebody may have used it meanwhile.
  const link = { ...linkFinden(zustand, code) }
  delete links[hash(code)]
  zugaenge[link.an] = { ...neues, sprache: sprache() }
  codeGenutzt(c, link.an)
  // Another business of theirs may still have to say yes by its own link.
  for (const [id, { an, bewerbung }] of Object.entries(links)) {
    if (an === link.an && !bewerbung) delete links[id]
  }
  for (const tabelle of [verbindungen, sitzungen]) {
    for (const [id, { email }] of Object.entries(tabelle)) if (email === link.an) delete tabelle[id]
  }
  return link
}
