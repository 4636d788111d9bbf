/** Pimo's pictures by the id with which they travel as reactions, each with its German name. */
export const PIMO_EMOJIS = {
  pimo_hallo: 'Hallo',
  pimo_verliebt: 'Verliebt',
  pimo_kuss: 'Kuss',
  pimo_lachen: 'Lachen',
  pimo_frech: 'Frech',
  pimo_liebe: 'Liebe',
  pimo_muede: 'Müde',
  pimo_daumen: 'Daumen hoch',
  pimo_wow: 'Wow',
  pimo_traurig: 'Traurig',
  pimo_party: 'Party',
  pimo_danke: 'Danke',
} as const

export type PimoEmoji = keyof typeof PIMO_EMOJIS
