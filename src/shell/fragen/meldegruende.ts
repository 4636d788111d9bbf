/** Why a member reports somebody, in the order in which the sheet offers it. */
export const MELDEGRUENDE = ['fake', 'belaestigung', 'betrug', 'inhalt', 'kind', 'anderes'] as const

/** The same for a picture. */
export const BILD_MELDEGRUENDE = ['intimbild', ...MELDEGRUENDE] as const

export type Meldegrund = (typeof BILD_MELDEGRUENDE)[number]
