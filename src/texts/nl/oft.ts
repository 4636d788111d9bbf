import type { Uebersetzung } from '../de'

export const oft: Uebersetzung['oft'] = {
  mehrmals_woche: 'Meerdere keren per week',
  woechentlich: 'Ongeveer één keer per week',
  ab_und_zu: 'Af en toe',
}
