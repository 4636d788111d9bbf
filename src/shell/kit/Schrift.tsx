import type { Ref } from 'react'
import { Text, type TextInstance, type TextProps } from 'react-native'
import { sg, useEinfach } from '../einfach/einfach'
import { sprache } from '../texte'
import { F, type Palette } from '../thema'

type Staerke = 400 | 500 | 600 | 700 | 800

const ARTEN = {
  titel: { fontSize: 28, fontWeight: 800, letterSpacing: -0.6 },
  reiter: { fontSize: 24, fontWeight: 800, letterSpacing: -0.5 },
  blatt: { fontSize: 20, fontWeight: 800, letterSpacing: 0 },
  text: { fontSize: 16, fontWeight: 400, letterSpacing: 0 },
  neben: { fontSize: 14, fontWeight: 400, letterSpacing: 0 },
  klein: { fontSize: 12, fontWeight: 400, letterSpacing: 0 },
  leiste: { fontSize: 11, fontWeight: 600, letterSpacing: 0 },
} as const

export interface SchriftProps extends TextProps {
  /**
   * What the text is: the title of a page, of a tab or of a sheet, plain text and names, the line that goes with
   * them, small print, or the word under an icon.
   */
  art?: keyof typeof ARTEN
  /** A role of the palette; a colour of its own only on a ground that no theme changes. */
  farbe?: keyof Palette | `#${string}`
  /** 400 to read, 500 to read on colour, 600 for labels, 700 for buttons and what is new, 800 for titles. */
  staerke?: Staerke
  /** Only where a control of the kit has a size of its own. */
  groesse?: number
  ref?: Ref<TextInstance>
}

/** Every text of a screen: in one of seven sizes, which simple mode enlarges. */
export function Schrift({ art = 'text', farbe = 'milch', staerke, groesse, style, ...text }: SchriftProps) {
  const schnitt = ARTEN[art]
  const fontWeight = staerke ?? schnitt.fontWeight
  const fontSize = sg(groesse ?? schnitt.fontSize, useEinfach())
  // What is read at length needs air between its lines; a single one is as high as its letters.
  const knapp = text.numberOfLines === 1 && sprache !== 'hi'
  const lineHeight = knapp ? undefined : Math.round(fontSize * zeile(fontWeight))
  return (
    <Text
      maxFontSizeMultiplier={Math.max(1, GROSS_GENUG / fontSize)}
      {...text}
      style={[schnitt, { fontSize, fontWeight, lineHeight, color: farbeVon(farbe) }, style]}
    />
  )
}

/** The system's larger letters make titles no larger than this: a long word still fits on a phone. */
const GROSS_GENUG = 42

/** Hindi has signs above and below its letters, which a browser would cut. */
const zeile = (staerke: number): number => {
  if (sprache === 'hi') return 1.5
  return staerke > 500 ? 1.2 : 1.4
}

/** What is chosen for its colour comes in the shade that can be read. */
const TON: Partial<Record<string, keyof Palette>> = {
  korall: 'korallText',
  violett: 'violettText',
  minze: 'minzeText',
  rot: 'rotText',
}

const farbeVon = (farbe: NonNullable<SchriftProps['farbe']>): string =>
  farbe in F ? F[TON[farbe] ?? (farbe as keyof Palette)] : farbe
