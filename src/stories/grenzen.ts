/** The longest text below a story's picture. */
export const BESCHRIFTUNG_MAX = 300
