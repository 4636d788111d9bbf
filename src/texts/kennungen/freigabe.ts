/** Who sees the member on the map: nobody, all friends, some of them, or nobody while others may wonder. */
export const FREIGABEMODI = ['aus', 'alle', 'auswahl', 'geist'] as const

/** For how long. */
export const FREIGABEDAUERN = ['1h', '8h', '24h', 'immer'] as const

export type Freigabemodus = (typeof FREIGABEMODI)[number]
export type Freigabedauer = (typeof FREIGABEDAUERN)[number]
