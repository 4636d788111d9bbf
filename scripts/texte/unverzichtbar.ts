/**
 * Beginnings of the keys of consents and safety warnings. Members must understand what they agree to,
 * so no language is offered without these texts.
 */
const UNVERZICHTBAR = [
  'ef.ablage',
  'ges.',
  'hy.ab18',
  'hy.agb',
  'ic.recht',
  'intim.',
  'ka.av_einwilligung',
  'ka.einwilligung',
  'launch.',
  'pr.kunde_sicher',
  'pr.richtig',
  'pr.selbst',
  'pv.',
  'raum.volljaehrig',
  'raum.warn',
  'reg.agb',
  'reg.datenschutz',
  'sicher.',
  'web.biometrie',
]

export const istUnverzichtbar = (schluessel: string) =>
  UNVERZICHTBAR.some((anfang) => schluessel.startsWith(anfang))
