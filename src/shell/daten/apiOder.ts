import type { ApiFehler } from './ApiFehler'
import { api } from './api'

/** The reply to a GET that not every back end has, or what `sonst` makes of those that all have. */
export const apiOder = <T>(weg: string, sonst: () => Promise<T>): Promise<T> =>
  api<T>(weg).catch((grund: ApiFehler) => {
    if (grund.status !== 404) throw grund
    return sonst()
  })
