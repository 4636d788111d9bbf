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
  }
  sicht.addEventListener('resize', messen)
  return () => sicht.removeEventListener('resize', messen)
}
