/** POST "/me/erlebnisse/{id}/route/partner": businesses along a tour. */
export interface Partnerweg {
  /** Of all of them, whichever is chosen. */
  kategorien?: string[]
  partner?: {
    id: string
    name: string
    kategorie: string
    ort: string
    km_vom_weg?: number
    vorteil?: string
  }[]
}

/** GET "/me/erlebnisse/{id}/live": who lets the others see where they are. */
export interface Live {
  aktiv: boolean
  /** From when on it is. */
  von: string
  leute?: { ich: boolean; name: string; gastgeber: boolean; vor_s: number }[]
  ich_teile: boolean
}
