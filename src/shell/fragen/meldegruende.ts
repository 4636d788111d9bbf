/** Why a member reports somebody, in the order in which the sheet offers it. */
export const MELDEGRUENDE = ['fake', 'belaestigung', 'betrug', 'inhalt', 'kind', 'anderes'] as const

export type Meldegrund = (typeof MELDEGRUENDE)[number]
