import { tagUm } from '../tage'

/** The hour at which new picks come. */
export const TAKT_STUNDE = 19

/** The day whose picks hold now: each begins in the evening. */
export const auswahlTag = (zeit?: number): string => tagUm(zeit, TAKT_STUNDE)
