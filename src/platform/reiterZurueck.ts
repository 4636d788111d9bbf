/** The back key leads over every tab once, however often it was open. */
export const REITER_ZURUECK = 'history'
