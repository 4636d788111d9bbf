// No event tells of the keyboard: the part of the page that stays visible does. Less than this is a
// browser's own bar coming or going.
const MINDESTENS = 120

export function tastaturHoeren(melden: (hoehe: number) => void): () => void {
  const sicht = window.visualViewport
  if (!sicht) return () => {}
  let zuletzt = 0
  const messen = () => {
    // A zoomed page shows less of itself too.
    const verdeckt = sicht.scale === 1 ? window.innerHeight - sicht.height : 0
    const hoehe = verdeckt > MINDESTENS ? verdeckt : 0
    if (hoehe !== zuletzt) melden(hoehe)
    zuletzt = hoehe
    zurueck()
  }
  // Safari moves the whole page up to show a field, its header out of sight; the app makes room by itself.
  const zurueck = () => {
    if (zuletzt) window.scrollTo(0, 0)
  }
  sicht.addEventListener('resize', messen)
  sicht.addEventListener('scroll', zurueck)
  return () => {
    sicht.removeEventListener('resize', messen)
    sicht.removeEventListener('scroll', zurueck)
  }
}
