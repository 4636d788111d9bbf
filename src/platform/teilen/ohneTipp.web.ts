/** A browser blocks what opens by itself, and tells nobody. */
export const OHNE_TIPP: boolean = false
