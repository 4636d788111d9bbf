/**
 * Beginnings of the keys of consents and safety warnings. Members must understand what they agree to,
 * so no language is offered without these texts.
 */
export const UNVERZICHTBAR = ['ges.', 'intim.', 'launch.', 'raum.volljaehrig', 'raum.warn']
