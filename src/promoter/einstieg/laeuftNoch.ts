import type { EinstiegStand } from '../typen'

/** There is still something to ask a new member, or to do for them. */
export const laeuftNoch = ({
  aktiv,
  popup,
  wahl,
  fertig,
}: Pick<EinstiegStand, 'aktiv' | 'popup' | 'wahl' | 'fertig'>): boolean =>
  aktiv && (popup || (Boolean(wahl) && !fertig))
