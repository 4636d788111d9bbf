import { FELDER } from './felder/felder'

/** The profile's `onboarding_step` once the set-up questionnaire has been led to its end. */
export const FRAGEBOGEN_FERTIG = 18

/** Where the questions begin that only those are asked who look for love. */
export const FRAGEN_ZUR_LIEBE = FELDER.filter(({ einrichtung, dating }) => einrichtung && !dating).length
