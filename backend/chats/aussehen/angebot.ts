import type { Thema } from '../../../src/shell/thema'
import type { Farbe, Hintergrund } from '../../../src/shell/typen'

export const MODI: readonly Thema[] = ['system', 'hell', 'dunkel']

/** White stands on each of them, and each stands out from every surface. The standard one is the brand's. */
export const AKZENTE: Farbe[] = [
  { id: '' },
  { id: 'violett', farbe: '#8b3dff' },
  { id: 'ozean', farbe: '#0a76c4' },
  { id: 'tuerkis', farbe: '#0b8085' },
  { id: 'minze', farbe: '#0c8558' },
  { id: 'sonne', farbe: '#a86800' },
  { id: 'rose', farbe: '#d42f62' },
  { id: 'beere', farbe: '#b9349c' },
]

/** Of the member's own bubbles; the standard one is the accent. */
export const FARBEN: Farbe[] = [
  { id: '' },
  { id: 'violett', farbe: '#7c3aed' },
  { id: 'ozean', farbe: '#1570c4' },
  { id: 'minze', farbe: '#7be3b6' },
  { id: 'sonne', farbe: '#ffcb47' },
  { id: 'rose', farbe: '#ffb3c9' },
  { id: 'beere', farbe: '#a8286f' },
  { id: 'nacht', farbe: '#3f3163' },
]

export const HINTERGRUENDE: Hintergrund[] = [
  { id: '' },
  { id: 'abend', oben: '#3b1d5e', unten: '#b4506b' },
  { id: 'morgen', oben: '#ffd9b8', unten: '#f3a3b5' },
  { id: 'meer', oben: '#0f3a5f', unten: '#2a7f8d' },
  { id: 'lagune', oben: '#b5ece5', unten: '#56bcc3' },
  { id: 'wald', oben: '#16372a', unten: '#4a7a4e' },
  { id: 'himmel', oben: '#d6ebfb', unten: '#a5d0f0' },
  { id: 'flieder', oben: '#e8ddf8', unten: '#c9b4ec' },
  { id: 'rosa', oben: '#fadbe6', unten: '#f2a9c2' },
  { id: 'pfirsich', oben: '#ffe4d2', unten: '#ffc7a7' },
  { id: 'sand', oben: '#ecdfc4', unten: '#d3b987' },
  { id: 'creme', oben: '#f6efdf' },
  { id: 'mint', oben: '#d5f2e3' },
  { id: 'grau', oben: '#c9ccd1' },
  { id: 'grafit', oben: '#2a2d35' },
  { id: 'tanne', oben: '#12382f' },
  { id: 'nachtblau', oben: '#101a3a' },
  { id: 'schwarz', oben: '#000000' },
]

/** How much larger than usual the words of a chat are. */
export const SCHRIFTEN: Readonly<Record<string, number>> = {
  klein: 0.9,
  normal: 1,
  gross: 1.2,
  sehr_gross: 1.4,
}
