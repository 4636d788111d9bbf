type Rgb = [rot: number, gruen: number, blau: number]

const teile = (farbe: string): Rgb => {
  const lang = farbe.length === 4 ? farbe.replace(/\w/g, '$&$&') : farbe
  return [1, 3, 5].map((ort) => Number.parseInt(lang.slice(ort, ort + 2), 16)) as Rgb
}

const hex = (rgb: number[]): string =>
  `#${rgb.map((wert) => Math.min(255, Math.max(0, wert)).toString(16).padStart(2, '0')).join('')}`

/** How bright a colour is to the eye, from 0 to 1, as WCAG measures it. */
function helligkeit(farbe: string): number {
  const [r, g, b] = teile(farbe).map((wert) => {
    const anteil = wert / 255
    return anteil <= 0.04045 ? anteil / 12.92 : ((anteil + 0.055) / 1.055) ** 2.4
  }) as Rgb
  return 0.2126 * r + 0.7152 * g + 0.0722 * b
}

/** From 1, the same, to 21, black on white. */
export function kontrast(eine: string, andere: string): number {
  const [dunkel = 0, hell = 0] = [helligkeit(eine), helligkeit(andere)].sort((a, b) => a - b)
  return (hell + 0.05) / (dunkel + 0.05)
}

/** What small text needs on its ground, so that everybody can read it. */
export const LESBAR = 4.5

/** The colour itself, or the nearest shade of it that can be read on every one of the grounds. */
export function lesbar(farbe: string, gruende: readonly string[]): string {
  const heller = gruende.every((grund) => helligkeit(grund) < 0.18)
  for (let um = 0; um < 255; um++) {
    // The same from each part keeps the colour vivid, where mixing in black would make it dull.
    const ton = hex(teile(farbe).map((wert) => (heller ? wert + um : wert - um)))
    if (gruende.every((grund) => kontrast(ton, grund) >= LESBAR)) return ton
  }
  return heller ? '#ffffff' : '#000000'
}

export const WEISS = '#ffffff'

/** The ink that can be read on a colour, whichever that is: white wherever it will do. */
export const schriftAuf = (grund: string): string =>
  [WEISS, '#1b1024'].find((schrift) => kontrast(schrift, grund) >= LESBAR) ?? '#000000'
