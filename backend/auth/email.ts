import type { Angemeldet, EmailBestaetigung, EmailCodeGesendet } from '../../src/auth/typen'
import { Abweisung } from '../Abweisung'
import { text } from '../lesen'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import { type Anfrage, koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { senden } from './ausgang'
import { codeEinloesen, codeErstellen } from './codes'
import { mitNummer } from './mitNummer'
import { anmelden } from './sitzungen'
import { zwischenschrittOffen } from './zwischenschritte'

/** No mail server takes longer ones. */
const ADRESSE_MAX = 254

/** Signing in with the code that went to the account's e-mail address. */
export const email = modul()

email.post('/login-code', codeSchicken)
email.post('/resend', codeSchicken)

email.post('/verify', async (c) => {
  const zustand = c.get('zustand')
  const { email, code, telefon_token } = await koerper<EmailBestaetigung>(c)
  const adresse = adresseLesen(email)
  codeEinloesen(c, beweis(adresse), code)
  const mitglied = mitEmail(zustand, adresse)
  if (!mitglied) throw new Abweisung(400, t('abw.code_falsch', 'Dieser Code stimmt nicht.'))
  // Who opens the mail late still gets in, only without the number, whose proof has run out.
  const telefon = zwischenschrittOffen(zustand, 'neu', telefon_token)
  if (telefon) nummerDazu(zustand, mitglied, telefon.nummer)
  return c.json<Angemeldet>(anmelden(zustand, mitglied))
})

async function codeSchicken(c: Anfrage) {
  const zustand = c.get('zustand')
  const adresse = adresseLesen((await koerper<{ email: string }>(c)).email)
  const code = codeErstellen(c, beweis(adresse))
  // Whether the address has an account is nobody else's business: the answer is the same.
  if (mitEmail(zustand, adresse)) {
    senden(zustand, {
      an: adresse,
      kanal: 'email',
      text: t('code.nachricht', '{code} ist dein Code für VELUN. Gib ihn niemandem weiter.', { code }),
      code,
    })
  }
  return c.json<EmailCodeGesendet>({})
}

const beweis = (adresse: string) => `email:${adresse}`

function adresseLesen(email: unknown): string {
  const adresse = text(email).trim().toLowerCase()
  if (adresse.length > ADRESSE_MAX || !/^\S+@\S+$/.test(adresse)) {
    throw new Abweisung(400, t('abw.email_falsch', 'Das ist keine gültige E-Mail-Adresse.'))
  }
  return adresse
}

const mitEmail = ({ mitglieder }: Zustand, adresse: string) =>
  Object.values(mitglieder).find(({ konto }) => konto.email?.toLowerCase() === adresse)

/** The number joins the account, unless that has one already or another account was made for it meanwhile. */
function nummerDazu(zustand: Zustand, mitglied: Mitglied, nummer: string): void {
  const hatEine = mitglied.nummer && mitglied.konto.telefon_bestaetigt
  if (hatEine || mitNummer(zustand, nummer)) return
  mitglied.nummer = nummer
  mitglied.konto.telefon_bestaetigt = true
  mitglied.konto.handy_pflicht = false
}
