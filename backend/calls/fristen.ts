export const KLINGELT_MS = 45_000

/** Callers look every moment whether somebody answers. Who hasn't for so long never came to their call, or has left it. */
export const RUFT_MS = 10_000

/** Out of reach for so long, somebody is gone from a call. */
export const STUMM_MS = 90_000
