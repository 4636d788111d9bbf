/** The back end's address where the build sets none: a phone can't know it. */
export const adresseFinden = (): string => ''
