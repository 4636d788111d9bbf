import type { ApiFehler } from './ApiFehler'
import { api } from './api'

/** The reply to a call that not every back end has, or what `sonst` makes of those that all have. */
export const apiOder = <T>(weg: string, sonst: () => Promise<T>, method?: string): Promise<T> =>
  api<T>(weg, method).catch((grund: ApiFehler) => {
    if (grund.status !== 404) throw grund
    return sonst()
  })
