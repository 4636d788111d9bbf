import type { Einladbare } from '../typen'

const AUF_EINMAL = 20

/** How many friends can be asked at once. */
export const grenze = (liste?: Pick<Einladbare, 'frei_plaetze'>): number =>
  liste ? Math.min(AUF_EINMAL, Math.max(0, liste.frei_plaetze)) : AUF_EINMAL
