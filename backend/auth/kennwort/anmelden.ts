import type { KennwortAngemeldet, KennwortAnmeldung } from '../../../src/auth/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { bremsen, VIELE } from '../../bremsen'
import { text } from '../../lesen'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { adresseLesen, mitEmail } from '../adresse'
import { ratenZaehlen } from '../raten/raten'
import { anmelden } from '../sitzungen'
import { gehasht, gleich, kennworte } from './hashen'

/** Signing in with the password that the member has set. */
export const mitKennwort = modul()

mitKennwort.post('/auth/login', async (c) => {
  const zustand = c.get('zustand')
  const { email, password, device_label } = await koerper<KennwortAnmeldung>(c)
  const adresse = adresseLesen(email)
  const kennwort = text(password)
  bremsen(c, 'kennwort', VIELE)
  const stimmt = ratenZaehlen(c, 'versuch', adresse)
  const mitglied = mitEmail(zustand, adresse)
  const gespeichert = () => eintrag(zustand.kennwort.kennwoerter, mitglied?.id)
  // Whoever has no password is answered as late as who has one: the time must not tell.
  const versuch = await kennworte(c, () => gehasht(kennwort, gespeichert()?.salz ?? 'niemand'))
  // Read anew, as it may have been replaced meanwhile.
  if (!mitglied || !gleich(versuch, gespeichert()?.hash ?? '')) {
    throw new Abweisung(
      400,
      t('abw.kennwort', 'E-Mail oder Passwort stimmt nicht. Mit einem Code kommst du immer hinein.'),
    )
  }
  stimmt()
  // A password is set by a link to the address, which proves that one.
  return c.json<KennwortAngemeldet>({
    ...anmelden(zustand, mitglied, 'beweis', device_label),
    verified: true,
  })
})
