import type { Uebersetzung } from '../de'

export const oft: Uebersetzung['oft'] = {
  mehrmals_woche: 'Più volte alla settimana',
  woechentlich: 'Circa una volta alla settimana',
  ab_und_zu: 'Ogni tanto',
}
