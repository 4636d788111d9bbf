/** The version of the terms that a person accepts with a new account. */
export const AGB_VERSION = '2026-11-20'

/** A password's shortest length. */
export const KENNWORT_MIN = 10

export const NACHNAME_MAX = 60
