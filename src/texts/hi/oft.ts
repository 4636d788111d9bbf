/*
 * Hindi answers for how often, from several times a week to now and then.
 */
import type { Uebersetzung } from '../de'

export const oft: Uebersetzung['oft'] = {
  mehrmals_woche: 'हफ़्ते में कई बार',
  woechentlich: 'हफ़्ते में लगभग एक बार',
  ab_und_zu: 'कभी-कभी',
}
