export const FOTOS_MAX = 10

export const BIO_MAX = 700

/** Sentences that a member completes. */
export const SAETZE_MAX = 3
export const SATZ_MAX = 120

/** What somebody adds to an answer, in their own words. */
export const ANTWORT_MAX = 160

export const BEFINDEN_MAX = 80
export const EMOJI_MAX = 8
