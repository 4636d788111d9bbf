import { Abweisung } from '../Abweisung'
import { meins } from '../profile/meinProfil'
import { t } from '../texte'
import type { Ruf } from '../umgebung'

/** The member lets an AI read and hear what they tell Pimo. */
export const eingewilligt = (c: Ruf): boolean => meins(c).einwilligungen.ki !== undefined

export function nurMitEinwilligung(c: Ruf): void {
  if (!eingewilligt(c)) throw new Abweisung(403, t('abw.ki', 'Dafür braucht es die KI-Einwilligung.'))
}
