/** The steps of every distance; a screen needs none between. */
export const ABSTAND = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 32 }

/** From the column's edge to its content: header, search, rows and cards begin on one line. */
export const RAND = 20

/** The widest that content grows on a large screen. */
export const BREITE = { formular: 640, liste: 760 }

export type Breite = keyof typeof BREITE

/** The least width and height of what a finger has to hit. */
export const TIPP = 44
