/**
 * Pushes and pauses by turns, in milliseconds, for as long as a call rings: neither phones nor browsers repeat them by
 * themselves.
 */
export const SCHUETTELN = Array.from({ length: 38 }, () => [700, 500]).flat()
