/** GET "/promoter/me"; the links are missing while there is no code. */
export interface PromoterLinks {
  links?: { kunde?: string; start?: string }
  /** Where the picture of the start page's link lies. */
  qr?: { start?: string }
}

/** GET "/promoter/wettbewerb". */
export interface WettbewerbStand {
  /** The promoter has enrolled. */
  dabei: boolean
  stand?: { gesamt: number; euro: number }
  /** Points count from this day on, and until that one promoters can enrol: "2026-11-25". */
  ab?: string
  einschreiben_bis?: string
}
