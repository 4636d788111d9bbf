import { hoererkreis } from '@/shell/daten/hoererkreis'

const kreis = hoererkreis()

/** Looks at once whether a call rings, as when a notification says so. */
export const anrufAnstossen = kreis.melden

/** Hears of it until the answer is called. */
export const beimAnstoss = kreis.hoeren
