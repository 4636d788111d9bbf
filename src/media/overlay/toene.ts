/** The looks that are there without the catalogue: each a tint over the whole picture. */
export const TOENE: Partial<Record<string, string>> = {
  original: 'transparent',
  warm: 'rgba(255,150,60,.18)',
  kuehl: 'rgba(70,140,255,.16)',
  lebhaft: 'rgba(255,79,122,.12)',
  film: 'rgba(120,90,40,.20)',
  sw: 'rgba(128,128,128,.45)',
}
