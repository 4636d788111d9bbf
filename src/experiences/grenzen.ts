/** The highest age that a host can choose; it means everybody. */
export const ALTER_BIS = 99

export const BESCHREIBUNG_MAX = 2000
export const UNTERKUNFT_MAX = 200
export const KOSTEN_TEXT_MAX = 80

/** Stops of a tour. */
export const HALTE_MAX = 20

export const TAGE_MAX = 60

/** So many hours before the start at most it is decided whether enough take part. */
export const FRIST_STUNDEN_MAX = 336

export const ABFAHRT_MAX = 80
export const FAHRT_PLAETZE_MAX = 8

export const BEWERTUNG_MAX = 1000
