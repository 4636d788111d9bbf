const TABLET_AB_DP = 600

/** Large screens may turn; a phone stays upright. */
export const istTablet = (art: 'telefon' | 'tablet' | 'desktop' | null, breite: number, hoehe: number) =>
  art === 'tablet' || art === 'desktop' || Math.min(breite, hoehe) >= TABLET_AB_DP
