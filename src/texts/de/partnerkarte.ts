import type { Preiseinheit } from '../kennungen/betriebe'
import type { MitZeilen } from './mitZeilen'

export const partnerkarte = {
  preis_person: '{betrag} pro Person',
  preis_gruppe: '{betrag} pro Gruppe',
  preis_pauschal: '{betrag} pauschal',
  preis_stunde: '{betrag} pro Stunde',
} satisfies MitZeilen<`preis_${Preiseinheit}`>
