import { randomBytes } from 'node:crypto'
import { KENNWORT_MIN } from '../../../src/auth/grenzen'
import type { Angemeldet, NeuesKennwort } from '../../../src/auth/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { bremsen, VIELE } from '../../bremsen'
import { hash } from '../../kennung'
import { text } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, mitgliedZu, modul, type Ruf } from '../../umgebung'
import { websiteFuerMails } from '../../website/website'
import { adresseLesen, mitEmail } from '../adresse'
import { senden } from '../ausgang'
import { fuerInhaber } from '../nummer/mitNummer'
import { codeGenutzt, ratenVersuchen } from '../raten/raten'
import { anmelden, ueberallAbmelden } from '../sitzungen'
import { kennworte, kennwortHashen } from './hashen'

const GILT_MS = 60 * 60_000

/** A new password, set by a link that goes to the account's address. */
export const neuesKennwort = modul()

neuesKennwort.post('/auth/passwort-vergessen', async (c) => {
  const zustand = c.get('zustand')
  const adresse = adresseLesen((await koerper<{ email: string }>(c)).email)
  bremsen(c, 'link', VIELE)
  const { zuViele } = ratenVersuchen(c, 'code', adresse)
  // Strangers may have asked for it: the last one still lies in the mails, and holds.
  const gesendet = Object.values(zustand.kennwort.links).some(
    ({ an, bis }) => an === adresse && jetzt() < bis,
  )
  if (zuViele && gesendet) return c.json({})
  const mitglied = mitEmail(zustand, adresse)
  const token = randomBytes(32).toString('base64url')
  // Whether the address has an account is nobody else's business: the answer is the same, and takes as long.
  zustand.kennwort.links[hash(token)] = { mitglied: mitglied?.id ?? '', an: adresse, bis: jetzt() + GILT_MS }
  if (mitglied) {
    const link = `${websiteFuerMails()}/passwort-neu?token=${token}`
    const worte = () =>
      t(
        'ui.pw_mail',
        'Mit diesem Link setzt du ein neues Passwort für VELUN: {link} Er gilt eine Stunde. Hast du ihn nicht verlangt, musst du nichts tun.',
        { link },
      )
    senden(zustand, { an: adresse, kanal: 'email', text: fuerInhaber(zustand, adresse, worte) })
  }
  return c.json({})
})

neuesKennwort.post('/auth/passwort-neu', async (c) => {
  const zustand = c.get('zustand')
  const { token, password, device_label } = await koerper<NeuesKennwort>(c)
  const kennwort = text(password)
  bremsen(c, 'passwort-neu', VIELE)
  empfaenger(c, token)
  if (kennwort.length < KENNWORT_MIN) {
    throw new Abweisung(
      400,
      t('ui.pw_kurz', 'Das Passwort braucht mindestens {n} Zeichen.', { n: KENNWORT_MIN }),
    )
  }
  const neues = await kennworte(c, () => kennwortHashen(kennwort))
  // Again, as somebody may have used it meanwhile.
  const mitglied = empfaenger(c, token)
  zustand.kennwort.kennwoerter[mitglied.id] = neues
  codeGenutzt(c, mitglied.konto.email ?? '')
  // Whoever knew the old password may still be signed in. It ends the link too.
  ueberallAbmelden(zustand, mitglied.id)
  return c.json<Angemeldet>(anmelden(zustand, mitglied, 'beweis', device_label))
})

/** The member to whom the link went; ends the call when it no longer holds. */
function empfaenger(c: Ruf, token: unknown): Mitglied {
  const zustand = c.get('zustand')
  const link = eintrag(zustand.kennwort.links, hash(text(token)))
  // The account may have another address by now: who reads the old one's mails must not get in.
  const mitglied = link && mitEmail(zustand, link.an)
  if (!mitglied || mitglied.id !== link.mitglied || jetzt() > link.bis) {
    throw new Abweisung(400, t('abw.link_alt', 'Dieser Link gilt nicht mehr. Lass dir einen neuen schicken.'))
  }
  const ich = mitgliedZu(c)
  // What this device has yet to send would go out under the other account.
  if (ich && ich.id !== mitglied.id) {
    throw new Abweisung(
      409,
      t('abw.link_fremd', 'Dieser Link gehört zu einem anderen Konto. Melde dich zuerst ab.'),
    )
  }
  return mitglied
}
