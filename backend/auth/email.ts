import type { Angemeldet, EmailBestaetigung, EmailCodeGesendet } from '../../src/auth/typen'
import { Abweisung } from '../Abweisung'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import { koerper, modul, type Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { adresscodeSchicken, adresseBestaetigen } from './adresscode'
import { adresseLesen, mitEmail } from './adresse'
import { senden } from './ausgang'
import { beitrittOffen, perEmail } from './beitritt/perEmail'
import { ergaenzen } from './konto/ergaenzung'
import { nummerFreimachen, nummerGeben, wechselMelden } from './nummer/nummerGeben'
import { anmelden } from './sitzungen'
import type { Zwischenschritt } from './typen'
import { zwischenschrittOffen } from './zwischenschritte'

/** Signing in, and joining, with the code that went to an e-mail address. */
export const email = modul()

email.post('/login-code', codeSchicken)
email.post('/resend', codeSchicken)

email.post('/verify', async (c) => {
  const zustand = c.get('zustand')
  const { email, code, telefon_token, beitritt, device_label } = await koerper<EmailBestaetigung>(c)
  const adresse = adresseLesen(email)
  adresseBestaetigen(c, adresse, code)
  const voll = ergaenzen(c, adresse)
  if (voll) return c.json<Angemeldet>(voll)
  const bisher = mitEmail(zustand, adresse)
  const mitglied = bisher ?? perEmail(zustand, adresse, beitritt)
  if (!mitglied) throw new Abweisung(400, t('abw.code_falsch', 'Dieser Code stimmt nicht.'))
  // Who opens the mail late still gets in, only without the number, whose proof has run out.
  const telefon = zwischenschrittOffen(zustand, 'neu', telefon_token)
  if (telefon) nummerDazu(zustand, mitglied, telefon)
  return c.json<Angemeldet>({
    ...anmelden(zustand, mitglied, 'beweis', device_label),
    ...(bisher && { bekannt: true }),
  })
})

async function codeSchicken(c: Ruf) {
  const zustand = c.get('zustand')
  const adresse = adresseLesen((await koerper<{ email: string }>(c)).email)
  // Whether the address has an account is nobody else's business: the answer is the same.
  const still = !mitEmail(zustand, adresse) && !beitrittOffen(zustand, adresse)
  adresscodeSchicken(c, adresse, { still })
  // But whoever reads that mailbox may know, and is not left waiting for a code.
  if (still) {
    const text = t(
      'code.kein_konto',
      'Zu dieser Adresse gibt es kein VELUN-Konto. Vielleicht bist du mit deiner Handynummer dabei: Dann melde dich damit an. Sonst kannst du in der App ein Konto eröffnen.',
    )
    senden(zustand, { an: adresse, kanal: 'email', text })
  }
  return c.json<EmailCodeGesendet>({})
}

/** The number becomes the account's, in place of an old one, unless another account was made for it meanwhile. */
function nummerDazu(zustand: Zustand, mitglied: Mitglied, schritt: Zwischenschritt): void {
  if (!nummerFreimachen(zustand, schritt)) return
  if (mitglied.konto.telefon_bestaetigt) wechselMelden(zustand, mitglied, schritt.nummer)
  nummerGeben(mitglied, schritt.nummer)
}
