/** Whether the member has the app's tab before them. */
export const sichtbar = (): boolean => document.visibilityState === 'visible'

/** A window on a desk stays in sight for hours; so long after the last touch nobody sits before it any more. */
const RUHE_MS = 5 * 60_000

let zuletzt = Date.now()
for (const zeichen of ['pointermove', 'pointerdown', 'wheel', 'touchmove', 'keydown', 'focus']) {
  const merken = () => {
    zuletzt = Date.now()
  }
  window.addEventListener(zeichen, merken, { capture: true, passive: true })
}

/** Whether they are using it. */
export const benutzt = (): boolean => sichtbar() && Date.now() - zuletzt < RUHE_MS

/** Hears when the tab goes out of sight and comes back, until the answer is called. */
export function beiSicht(melden: (da: boolean) => void): () => void {
  const hoeren = () => {
    if (sichtbar()) zuletzt = Date.now()
    melden(sichtbar())
  }
  document.addEventListener('visibilitychange', hoeren)
  return () => document.removeEventListener('visibilitychange', hoeren)
}
