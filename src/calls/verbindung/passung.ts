export type Passung = 'cover' | 'contain'

/** Filling the screen, at least so much of the other's picture must stay in sight. */
const SICHTBAR_MIN = 0.55

interface Masse {
  breite: number
  hoehe: number
  /** The other holds their device sideways; undefined until it has said so. */
  quer?: boolean
  schirmBreite: number
  schirmHoehe: number
  /** What the member has chosen. */
  manuell?: Passung
}

/** Whether the other's picture fills the screen, or stands in it whole. */
export function passung({ breite, hoehe, quer, schirmBreite, schirmHoehe, manuell }: Masse): Passung {
  if (manuell) return manuell
  // An upright phone may send a picture that lies on its side: which way it stands is told apart from its size.
  if (quer === undefined || schirmBreite <= 0 || schirmHoehe <= 0) return 'cover'
  const [lang, kurz] = breite > 0 && hoehe > 0 ? [Math.max(breite, hoehe), Math.min(breite, hoehe)] : [16, 9]
  const bild = quer ? lang / kurz : kurz / lang
  const schirm = schirmBreite / schirmHoehe
  return Math.min(bild, schirm) / Math.max(bild, schirm) < SICHTBAR_MIN ? 'contain' : 'cover'
}

export const umschalten = (bisher: Passung): Passung => (bisher === 'cover' ? 'contain' : 'cover')
