/** What a member can wish for in a partner, in the order of the preferences screen. */
export const PRAEFERENZEN = [
  'alter',
  'groesse',
  'erscheinung',
  'lebensstil',
  'beruf',
  'bildung',
  'kinder',
  'kinderwunsch',
  'rauchen',
  'alkohol',
  'freizeit',
  'sport',
  'reisen',
  'kommunikation',
  'naehe_freiraum',
  'beziehungsziel',
  'entfernung',
  'sprache',
  'religion',
] as const

export const GEWICHTE = ['muss', 'bevorzugt', 'egal'] as const

/** Sensitive facts about the member, stored encrypted. */
export const GESCHUETZTE_ANGABEN = [
  'orientierung',
  'bedeutung_sexualitaet',
  'naehe_zaertlichkeit',
  'beduerfnis',
  'vorlieben',
  'grenzen',
  'beziehungsmodell',
] as const
