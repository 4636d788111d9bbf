import { lesbar } from './aussehen/kontrast'
import marke from './marke.json'

export type Thema = 'dunkel' | 'hell' | 'system'

/** The brand's own colours stand in `marke.json`; only `public/index.html` can't read them there. */
export const DUNKEL = {
  nacht: marke.nacht,
  pflaume: '#221230',
  pflaumeHell: '#2e1a40',
  linie: '#3a2750',
  milch: '#f6effa',
  nebel: '#b9a7c9',
  korall: marke.korall,
  violett: marke.violett,
  minze: '#6bffb0',
  rot: '#ff6b6b',
  warnBg: '#3b2a12',
  warnText: '#ffe2a8',
}

type Rollen = typeof DUNKEL

export const HELL: Rollen = {
  nacht: '#faf7fc',
  pflaume: '#ffffff',
  pflaumeHell: '#f1ebf6',
  linie: '#e3dbea',
  milch: '#1b1024',
  nebel: '#6b5d78',
  korall: marke.korall,
  violett: marke.violett,
  minze: '#1f9d63',
  rot: '#e04848',
  warnBg: '#fff3d6',
  warnText: '#7a4b00',
}

/** The colours that are too bright or too dark for small text and fine signs, each in a shade that can be read. */
const texttoene = ({ nacht, pflaume, pflaumeHell, korall, violett, minze, rot }: Rollen) => {
  const ton = (farbe: string) => lesbar(farbe, [nacht, pflaume, pflaumeHell])
  return {
    korallText: ton(korall),
    violettText: ton(violett),
    minzeText: ton(minze),
    rotText: ton(rot),
    // Read ticks, and the stars of what the member has marked.
    blauText: ton('#4fb8ff'),
    goldText: ton('#ffc857'),
  }
}

export type Palette = Rollen & ReturnType<typeof texttoene>

/** The live palette. It is refilled in place, so read it while drawing and never keep a colour. */
export const F: Palette = { ...DUNKEL, ...texttoene(DUNKEL) }

export const R = { gross: 22, mittel: 14, klein: 9, pille: 999 }

/** The brand gradient in the colours of this moment. */
export const VERLAUF = (): [string, string] => [F.korall, F.violett]

/** Fills the live palette; says whether it is the light one. */
export function themaAnwenden(thema: Thema, systemHell: boolean, akzent = ''): boolean {
  const hell = thema === 'hell' || (thema === 'system' && systemHell)
  const rollen = { ...(hell ? HELL : DUNKEL), ...(akzent && { korall: akzent }) }
  Object.assign(F, rollen, texttoene(rollen))
  return hell
}
