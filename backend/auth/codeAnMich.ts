import type { SchlossCode } from '../../src/chats/zeile/typen'
import { Abweisung } from '../Abweisung'
import type { NurLesbar } from '../lager/beobachten'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import type { Ruf } from '../umgebung'
import { codeSenden } from './codes'
import { emailMaskiert, nummerMaskiert } from './nummer/nummer'

/** A number that its member has confirmed. */
export const hatNummer = ({ konto, nummer }: NurLesbar<Pick<Mitglied, 'konto' | 'nummer'>>): boolean =>
  konto.telefon_bestaetigt && nummer !== ''

/**
 * Sends the signed-in member a code that proves `was`: to their number once that is confirmed, else to their address,
 * unless the caller knows better. Answers where it went, as far as they need to know; nothing when there is neither.
 */
export function codeAnMich(
  c: Ruf,
  was: string,
  worte: (code: string) => string,
  perSms = hatNummer(c.get('ich')),
): string | undefined {
  const { konto, nummer } = c.get('ich')
  const an = perSms ? nummer : konto.email
  if (!an) return undefined
  codeSenden(c, was, an, { an, kanal: perSms ? 'sms' : 'email' }, worte)
  return perSms ? nummerMaskiert(an) : emailMaskiert(an)
}

/** The same for a member who must have a way to get one. */
export function codeSchicken(c: Ruf, was: string, worte: (code: string) => string): SchlossCode {
  const an = codeAnMich(c, was, worte)
  if (an) return { an }
  throw new Abweisung(
    400,
    t('abw.schloss_wohin', 'Bestätige zuerst deine Handynummer: An sie schicken wir den Code.'),
  )
}
