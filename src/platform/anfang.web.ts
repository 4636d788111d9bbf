const SCHLUESSEL = 'velun_anfang'

/**
 * The router draws the address it finds: led on from the bare one it would draw twice. So the app begins where its
 * last start ended; if that no longer fits, it is led on from there.
 */
export function anfangVorgeben(sonst: string): void {
  if (window.location.pathname !== '/') return
  try {
    window.history.replaceState(null, '', localStorage.getItem(SCHLUESSEL) ?? sonst)
  } catch {
    // Without a store every start is the first.
  }
}

export function anfangMerken(ziel: string | null): void {
  try {
    if (ziel) localStorage.setItem(SCHLUESSEL, ziel)
    else localStorage.removeItem(SCHLUESSEL)
  } catch {
    // As above.
  }
}

export const beginntBei = (adresse: string): boolean => window.location.pathname === adresse

/** Loaded again, a page goes on where it was. */
export const NEU_GEOEFFNET: boolean = neuGeoeffnet()

function neuGeoeffnet(): boolean {
  try {
    const schon = sessionStorage.getItem(SCHLUESSEL)
    sessionStorage.setItem(SCHLUESSEL, '1')
    return schon === null
  } catch {
    return false
  }
}
