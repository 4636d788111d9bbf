/*
 * Supplies Russian sentence fragments; "политику" is accusative, so the surrounding sentence must
 * fit it.
 */
import type { Uebersetzung } from '../de'

export const reg: Uebersetzung['reg'] = {
  agb_name: 'условия',
  agb_und: 'и',
  datenschutz: 'политику конфиденциальности',
  code_kurz: 'Код',
}
