import type { Bestaetigt } from '../../src/auth/typen'
import { Abweisung } from '../Abweisung'
import { hash } from '../kennung'
import { text } from '../lesen'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import type { Ruf } from '../umgebung'
import { senden } from './ausgang'
import { codeFalsch, codeSenden, sechsstellig } from './codes'
import { kenntGeraet } from './geraete/bekannte'
import { fuerInhaber, langeWeg, mitNummer } from './nummer/mitNummer'
import { emailMaskiert, nummerMaskiert } from './nummer/nummer'
import { anmelden } from './sitzungen'
import type { Zwischenschritt } from './typen'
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

const zweiteWorte = (code: string) =>
  t('code.zweiter', '{code} ist dein zweiter Code für VELUN. Gib ihn niemandem weiter.', { code })

/** Nobody finds out two codes in a row. So often the second may be wrong. */
const VERSUCHE = 5

/**
 * Strangers have used up the tries for this number, and its first code was right: a second one goes the same way. Only
 * who has got that far can use up its tries.
 */
export function nochEinCode(c: Ruf, nummer: string, an: string): Bestaetigt {
  const code = sechsstellig()
  const perEmail = an.includes('@')
  const text = fuerInhaber(c.get('zustand'), nummer, () => zweiteWorte(code))
  senden(c.get('zustand'), { an, kanal: perEmail ? 'email' : 'sms', text, code })
  return {
    email_noetig: true,
    email_maskiert: perEmail ? emailMaskiert(an) : nummerMaskiert(an),
    viele_versuche: true,
    zweit_token: zwischenschritt(c.get('zustand'), {
      ...{ art: 'zweit', nummer },
      ...{ code: hash(code), versuche: VERSUCHE },
    }),
  }
}

export function zweitenPruefen(schritt: Zwischenschritt, code: unknown): void {
  if (!schritt.versuche) {
    throw new Abweisung(429, t('abw.versuche', 'Zu viele Versuche. Bitte beginne nochmals.'), 'versuche')
  }
  if (hash(text(code)) === schritt.code) return
  schritt.versuche--
  throw codeFalsch()
}

/** What the second code of a sign-in proves. */
export const zweitBeweis = ({ id }: Mitglied) => `zweit:${id}`

/** Answers where it went, as far as a stranger may know. */
export function zweitCodeSenden(c: Ruf, mitglied: Mitglied): string {
  const email = mitglied.konto.email ?? ''
  codeSenden(c, zweitBeweis(mitglied), email, { an: email, kanal: 'email' }, zweiteWorte)
  return emailMaskiert(email)
}
