/** What one writes to Pimo: in the talk of the two, to the support, and to plan something. */
export const NACHRICHT_MAX = 1000
export const SUPPORT_MAX = 600
export const VORHABEN_MAX = 400

/** What Pimo remembers of a member. */
export const NOTIZ_MAX = 120
