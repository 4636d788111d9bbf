import type { Liste } from '../../src/profile/felder/felder'
import {
  BEZIEHUNGSZIELE,
  GRUPPENGROESSEN,
  HAEUFIGKEITEN,
  INTERESSEN,
  WUENSCHE,
  ZEITEN,
} from '../../src/texts/kennungen/profilauswahl'
import { RAUMKATEGORIEN } from '../../src/texts/kennungen/raumkategorien'
import { REGIONSWERTE } from './regionen'

/** By ISO code: first what Switzerland speaks, then in the order of how many speak it there. */
export const SPRACHWERTE = [
  ...['de', 'gsw', 'fr', 'it', 'rm', 'en', 'pt', 'sq', 'es', 'sr', 'hr', 'bs', 'tr', 'ta', 'ar', 'ti'],
  ...['uk', 'ru', 'pl', 'ku', 'fa', 'mk', 'hu', 'ro', 'nl', 'cs', 'sk', 'sl', 'bg', 'el', 'sv', 'da'],
  ...['nb', 'fi', 'zh', 'ja', 'ko', 'th', 'vi', 'tl', 'hi', 'ur', 'bn', 'so', 'am', 'he'],
]

export const BERUFSFELDER = [
  'bau_handwerk',
  'bildung_soziales',
  'buero_verwaltung',
  'finanzen_recht',
  'gastgewerbe',
  'gesundheitswesen',
  'informatik',
  'industrie',
  'kunst_medien',
  'landwirtschaft',
  'verkauf',
  'verkehr_logistik',
  'wissenschaft',
  'in_ausbildung',
  'pensioniert',
  'anderer_beruf',
] as const

export const BILDUNG = [
  'schule',
  'berufslehre',
  'matura',
  'hoehere_fachschule',
  'fachhochschule',
  'universitaet',
  'doktorat',
] as const

export const HAUSTIERE = [
  'hund',
  'katze',
  'mehrere_tiere',
  'andere_tiere',
  'tierlos',
  'tier_gewuenscht',
] as const

export const RELIGION = [
  'ohne_religion',
  'katholisch',
  'reformiert',
  'orthodox',
  'muslimisch',
  'juedisch',
  'hinduistisch',
  'buddhistisch',
  'spirituell',
  'andere_religion',
] as const

/** What the profile offers to choose from; the field catalogue names the lists. */
export const LISTEN: Record<Liste, readonly string[]> = {
  regionen: REGIONSWERTE,
  sprachen: SPRACHWERTE,
  erleben: RAUMKATEGORIEN,
  gruppengroesse: GRUPPENGROESSEN,
  zeiten: ZEITEN,
  haeufigkeit: HAEUFIGKEITEN,
  berufsfelder: BERUFSFELDER,
  bildung: BILDUNG,
  haustiere: HAUSTIERE,
  religion: RELIGION,
  interessen: INTERESSEN,
  goals: BEZIEHUNGSZIELE,
  wuensche: WUENSCHE,
}
