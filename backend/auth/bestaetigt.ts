import type { Bestaetigt } from '../../src/auth/typen'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import type { Ruf } from '../umgebung'
import { senden } from './ausgang'
import { codeErstellen } from './codes'
import { kenntGeraet } from './geraete/bekannte'
import { langeWeg, mitNummer } from './mitNummer'
import { emailMaskiert } from './nummer'
import { anmelden } from './sitzungen'
import { nurPerName } from './vorname'
import { zwischenschritt } from './zwischenschritte'

/** Where a person goes on who has just proved this number. */
export function bestaetigt(c: Ruf, nummer: string, geraet: unknown): Bestaetigt {
  const zustand = c.get('zustand')
  const mitglied = mitNummer(zustand, nummer)
  if (!mitglied) return { neu: true, anmelde_token: zwischenschritt(zustand, { art: 'neu', nummer }) }
  if (!langeWeg(mitglied) || (nurPerName(mitglied) && kenntGeraet(c, mitglied))) {
    return anmelden(zustand, mitglied, 'beweis', geraet)
  }
  const zweit_token = zwischenschritt(zustand, { art: 'zweit', nummer, mitglied: mitglied.id })
  if (nurPerName(mitglied)) {
    // Whoever can't say whose account it is goes on as somebody new.
    const anmelde_token = zwischenschritt(zustand, { art: 'neu', nummer, fremd: mitglied.id })
    return { neu: true, anmelde_token, zweit_token, vorname_noetig: true }
  }
  return {
    email_noetig: true,
    zweit_wege: true,
    email_maskiert: zweitCodeSenden(c, mitglied),
    zweit_token,
  }
}

/** What the second code of a sign-in proves. */
export const zweitBeweis = ({ id }: Mitglied) => `zweit:${id}`

/** Answers where it went, as far as a stranger may know. */
export function zweitCodeSenden(c: Ruf, mitglied: Mitglied): string {
  const email = mitglied.konto.email ?? ''
  const code = codeErstellen(c, zweitBeweis(mitglied), email)
  senden(c.get('zustand'), {
    an: email,
    kanal: 'email',
    text: t('code.zweiter', '{code} ist dein zweiter Code für VELUN. Gib ihn niemandem weiter.', { code }),
    code,
  })
  return emailMaskiert(email)
}
