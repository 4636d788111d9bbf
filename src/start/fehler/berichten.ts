import type { Umstaende } from './melden'

/** Loads what makes reports, which a start without failures needs not; without a connection none would get out anyway. */
export const berichten = (was: unknown, wie: Umstaende): Promise<boolean> =>
  import('./melden').then(
    ({ fehlerMelden }) => fehlerMelden(was, wie),
    () => false,
  )
