export const KLINGELT_MS = 45_000

/** Out of reach for so long, somebody is gone from a call. */
export const STUMM_MS = 90_000
