export const BESCHREIBUNG_MAX = 500

/** What a member tells of themselves in a topic, in their own words. */
export const ANTWORT_MAX = 160

/** How long a poll of a room runs, and how long one votes about a date. */
export const RAUMUMFRAGE_STUNDEN = [24, 48, 168]
export const FRIST_STUNDEN = [24, 48, 72, 168]

/** What a room votes about. */
export const ANLASS_TEXT_MAX = 1000
export const TERMINE_MAX = 5
export const ORTE_MAX = 5
