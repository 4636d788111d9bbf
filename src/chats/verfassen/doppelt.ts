/** A second tap so soon was meant for what stood there before. */
export const DOPPELT_MS = 500
