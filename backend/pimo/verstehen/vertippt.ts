/** Shorter words become others by a slip of the finger. */
const LANG = 8

/** Whether a word begins like the one looked for but for a letter too many or too few, or two in the wrong order. */
export function vertippt(wort: string, gesucht: string, ab = LANG): boolean {
  let gleich = 0
  while (gleich < gesucht.length && wort[gleich] === gesucht[gleich]) gleich++
  const [da, soll] = [wort.slice(gleich), gesucht.slice(gleich)]
  if (gesucht.length < ab || gleich === 0 || soll.length < 2) return false
  const verdreht = soll.charAt(1) + soll.charAt(0) + soll.slice(2)
  return da.slice(1).startsWith(soll) || da.startsWith(soll.slice(1)) || da.startsWith(verdreht)
}
