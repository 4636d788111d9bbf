/** Broad choices of what a member would like to do; each asks a question of its own. */
export const KACHELN = ['daten', 'leute_treffen', 'touren_reisen', 'jassen_spiele', 'business'] as const

export type Kachel = (typeof KACHELN)[number]
