/** What a business should know of those who come. */
export const NACHRICHT_MAX = 500

/** What one tells others of a visit. */
export const BEWERTUNG_MAX = 1000
