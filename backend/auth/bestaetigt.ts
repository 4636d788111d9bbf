import type { Bestaetigt } from '../../src/auth/typen'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Anfrage } from '../umgebung'
import { senden } from './ausgang'
import { codeErstellen } from './codes'
import { mitNummer } from './mitNummer'
import { emailMaskiert } from './nummer'
import { anmelden } from './sitzungen'
import { zwischenschritt } from './zwischenschritte'

const LANGE_WEG_MS = 180 * 24 * 3600_000

/** A number long unused may have passed to somebody else. */
export const langeWeg = ({ zuletzt }: Mitglied): boolean => jetzt() - zuletzt > LANGE_WEG_MS

/** Where a person goes on who has just proved this number. */
export function bestaetigt(c: Anfrage, nummer: string, geraet: unknown): Bestaetigt {
  const zustand = c.get('zustand')
  const mitglied = mitNummer(zustand, nummer)
  if (!mitglied) return { neu: true, anmelde_token: zwischenschritt(zustand, { art: 'neu', nummer }) }
  const { email } = mitglied.konto
  if (email && langeWeg(mitglied)) return zweitCodeSenden(c, mitglied, email)
  return anmelden(zustand, mitglied, geraet)
}

/** What the second code of a sign-in proves. */
export const zweitBeweis = ({ id }: Mitglied) => `zweit:${id}`

function zweitCodeSenden(c: Anfrage, mitglied: Mitglied, email: string): Bestaetigt {
  const zustand = c.get('zustand')
  const code = codeErstellen(c, zweitBeweis(mitglied), email)
  senden(zustand, {
    an: email,
    kanal: 'email',
    text: t('code.zweiter', '{code} ist dein zweiter Code für VELUN. Gib ihn niemandem weiter.', { code }),
    code,
  })
  return {
    email_noetig: true,
    email_maskiert: emailMaskiert(email),
    zweit_token: zwischenschritt(zustand, { art: 'zweit', nummer: mitglied.nummer, mitglied: mitglied.id }),
  }
}
