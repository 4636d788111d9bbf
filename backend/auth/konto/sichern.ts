import type { Gesichert } from '../../../src/profile/konto/typen'
import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul } from '../../umgebung'
import { adresscodeSchicken, adresseBestaetigen } from '../adresscode'
import { adresseLesen, mitEmail } from '../adresse'
import { emailMaskiert } from '../nummer'
import { anbieten } from './angebot'

const GILT_MS = 60 * 60_000

/** An address as a second way into an account that began with a number. */
export const sichern = modul()

sichern.post('/me/konto-sichern', async (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const email = adresseLesen((await koerper<{ email: string }>(c)).email)
  const anderes = mitEmail(zustand, email)
  if (anderes && anderes.id !== ich.id) {
    return c.json<Gesichert>({ zusammenfuehren: anbieten(c, anderes, { code: true }) })
  }
  adresscodeSchicken(c, email)
  zustand.einkonto.adressen[ich.id] = { email, bis: jetzt() + GILT_MS }
  return c.json<Gesichert>({ email_maskiert: emailMaskiert(email) })
})

sichern.post('/me/konto-sichern/bestaetigen', async (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const { code } = await koerper<{ code: string }>(c)
  const { email } = zustand.einkonto.adressen[ich.id] ?? {}
  const inhaber = email && mitEmail(zustand, email)
  if (!email || (inhaber && inhaber.id !== ich.id)) {
    throw new Abweisung(400, t('abw.angebot_alt', 'Das ist zu lange her. Bitte beginne noch einmal.'))
  }
  adresseBestaetigen(c, email, code)
  ich.konto.email = email
  ich.konto.konto_gesichert = true
  delete zustand.einkonto.adressen[ich.id]
  return c.json({ ok: true })
})
