import type { Uebersetzung } from '../de'

export const oft: Uebersetzung['oft'] = {
  mehrmals_woche: 'Several times a week',
  woechentlich: 'About once a week',
  ab_und_zu: 'Now and then',
}
