/** Longer texts are folded. */
const GANZ = { zeichen: 800, zeilen: 18 }
/** What then shows of them. */
const GEFALTET = { zeichen: 700, zeilen: 15 }
/** So near before the cut, the end of a word takes its place. */
const NAH = 60

/** What the eye sees as one: an accented letter, a flag, an emoji with its tone, a family joined of several. */
const ZEICHEN = /\p{RI}{2}|.[\p{M}\p{EMod}]{0,4}(?:\u200D.[\p{M}\p{EMod}]{0,4}){0,4}/gsu

/** Where a long text is cut until the member reads on; 0 leaves it whole. */
export function weiterlesenAb(text = ''): number {
  if (text.length <= GANZ.zeichen && ersteZeilen(text, GANZ.zeilen).length === text.length) return 0
  const schnitt = Math.min(GEFALTET.zeichen, ersteZeilen(text, GEFALTET.zeilen).length)
  const luecke = Math.max(text.lastIndexOf(' ', schnitt), text.lastIndexOf('\n', schnitt))
  return luecke > 0 && luecke > schnitt - NAH ? luecke : zwischenZeichen(text, schnitt)
}

const ersteZeilen = (text: string, n: number): string => text.split('\n', n).join('\n')

/** The last place up to this one at which no character is torn apart. */
function zwischenZeichen(text: string, stelle: number): number {
  let ende = 0
  for (const [zeichen] of text.matchAll(ZEICHEN)) {
    if (ende + zeichen.length > stelle) break
    ende += zeichen.length
  }
  return ende
}
