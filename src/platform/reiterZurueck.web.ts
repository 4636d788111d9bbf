/** A browser counts every visit: where the app left one out, its back button would seem dead. */
export const REITER_ZURUECK = 'fullHistory'
