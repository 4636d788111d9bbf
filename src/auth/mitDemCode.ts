import type { EmailBestaetigung } from './typen'

/**
 * What goes along with the code, by the e-mail address to which that went: the token of a number just confirmed, or of
 * the form just filled in. No parameter of the route: a browser keeps those in its history, and a link could bring the
 * number of a stranger, who could then sign in with it.
 */
export const mitDemCode = new Map<string, Pick<EmailBestaetigung, 'telefon_token' | 'beitritt'>>()
