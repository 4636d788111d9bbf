/*
 * Gives an account an e-mail address in two requests. The first notes the address under the
 * member's id in `einkonto.adressen` and has a code sent; the second reads it back from there, so
 * the client sends only the code, and then writes it to `konto`. An address that another member
 * holds leads to an offer to merge instead, and nothing is noted.
 */
import type { Gesichert } from '../../../src/profile/konto/typen'
import { Abweisung } from '../../Abweisung'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { adresscodeSchicken, adresseBestaetigen } from '../adresscode'
import { adresseLesen, mitEmail } from '../adresse'
import { senden } from '../ausgang'
import { emailMaskiert } from '../nummer/nummer'
import { anbieten } from './angebot'
import { ausweisen } from './ausweisen'

const GILT_MS = 60 * 60_000

/** An address as a second way into an account that began with a number. */
export const sichern = modul()

sichern.post('/me/konto-sichern', async (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const { email: neue, nachweis } = await koerper<{ email: string; nachweis: string }>(c)
  const email = adresseLesen(neue)
  // One that has been proved for this address may have its mail sent anew.
  if (zustand.einkonto.adressen[ich.id]?.email !== email) {
    await ausweisen(c, 'email', nachweis)
  }
  const anderes = mitEmail(zustand, email)
  if (anderes && anderes.id !== ich.id) {
    return c.json<Gesichert>({ zusammenfuehren: anbieten(c, anderes, { code: true }) })
  }
  adresscodeSchicken(c, email)
  // Follows the sending, so that a throw there leaves no new entry. Another request replaces the
  // entry and its hour.
  zustand.einkonto.adressen[ich.id] = { email, bis: jetzt() + GILT_MS }
  return c.json<Gesichert>({ email_maskiert: emailMaskiert(email) })
})

sichern.post('/me/konto-sichern/bestaetigen', async (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const { code } = await koerper<{ code: string }>(c)
  const { email } = zustand.einkonto.adressen[ich.id] ?? {}
  const inhaber = email && mitEmail(zustand, email)
  // The holder is looked up again: somebody else may have got the address between the two
  // requests.
  if (!email || (inhaber && inhaber.id !== ich.id)) {
    throw new Abweisung(400, t('abw.angebot_alt', 'Das ist zu lange her. Bitte beginne noch einmal.'))
  }
  adresseBestaetigen(c, email, code)
  // Must precede the assignment below: it reads the old address from `ich`, and afterwards old and
  // new would be equal and no mail would go out.
  bisherigeWarnen(zustand, ich, email)
  ich.konto.email = email
  ich.konto.konto_gesichert = true
  delete zustand.einkonto.adressen[ich.id]
  return c.json({ ok: true })
})

/** Whoever has got hold of an open phone must not take the account over in silence. */
function bisherigeWarnen(zustand: Zustand, { konto: { email: an } }: Mitglied, email: string): void {
  if (!an || an === email) return
  const text = t(
    'konto.sichern_mail',
    'Dein VELUN-Konto hat jetzt eine andere E-Mail-Adresse: {email}. Warst du das nicht, schreib uns bitte gleich.',
    { email: emailMaskiert(email) },
  )
  senden(zustand, { an, kanal: 'email', text })
}
