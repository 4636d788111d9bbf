import type { Uebersetzung } from '../de'

export const oft: Uebersetzung['oft'] = {
  mehrmals_woche: 'Kilka razy w tygodniu',
  woechentlich: 'Mniej więcej raz w tygodniu',
  ab_und_zu: 'Od czasu do czasu',
}
