import { randomBytes } from 'node:crypto'
import type { AnmeldungStand, EmailBeitritt, EmailBeitrittBegonnen } from '../../../src/auth/beitritt/typen'
import { hash } from '../../kennung'
import { jetzt } from '../../uhr'
import { koerper, modul } from '../../umgebung'
import { adresscodeSchicken } from '../adresscode'
import { adresseLesen, mitEmail } from '../adresse'
import { nummerLesen } from '../nummer/nummer'
import { vollpersonLesen } from './vollesKonto'

/** The mail may be opened the next morning; a new code then goes on with what was typed. */
const WARTET_MS = 48 * 3600_000

/** Joining by e-mail. It stays open while new people can't join by phone. */
export const registrieren = modul()

registrieren.get('/auth/anmeldung-stand', (c) => {
  const { anmeldung, beitritt } = c.get('zustand')
  return c.json<AnmeldungStand>({ einfach: beitritt.kurz, handy: anmeldung.fuer !== 'niemand' })
})

registrieren.post('/auth/register', async (c) => {
  const zustand = c.get('zustand')
  const angaben = await koerper<EmailBeitritt>(c)
  const adresse = adresseLesen(angaben.email)
  const { display_name: vorname, gender: geschlecht, language: sprache, country: land } = angaben
  const person = vollpersonLesen({ ...angaben, vorname, geschlecht, sprache, land })
  const nummer = nummerLesen(angaben.telefon, angaben.telefon_land)
  adresscodeSchicken(c, adresse)
  const beitritt = randomBytes(24).toString('base64url')
  // A member's address stays with their account as it is: the code then signs in to that.
  if (!mitEmail(zustand, adresse))
    zustand.beitritt.offene[hash(beitritt)] = { adresse, person, nummer, bis: jetzt() + WARTET_MS }
  return c.json<EmailBeitrittBegonnen>({ beitritt })
})
