import type { TextStyle } from 'react-native'
import { FAMILIEN } from '@/platform/zeichen/familien'
import type { Kreativ } from '../kreativ/typen'
import { PILLENECKE } from './masse'
import type { Textstueck } from './typen'

/** How a text's chosen font style looks; nothing where the catalogue lacks it. */
export function schriftStil(
  { alle }: Kreativ,
  { stil = '', farbe }: Textstueck,
  fontSize: number,
): TextStyle {
  const wie = alle.schriften[stil]
  if (!wie) return {}
  const { schrift, gewicht = '800', kursiv, gross, glow, pille } = wie
  return {
    fontFamily: schrift === 'serif' || schrift === 'mono' ? FAMILIEN[schrift] : undefined,
    fontWeight: gewicht as TextStyle['fontWeight'],
    ...(kursiv && { fontStyle: 'italic' }),
    ...(gross && { textTransform: 'uppercase' }),
    ...(glow && {
      color: '#fff',
      textShadowColor: farbe,
      textShadowRadius: 12,
      textShadowOffset: { width: 0, height: 0 },
    }),
    ...(pille && {
      backgroundColor: pille,
      borderRadius: PILLENECKE * fontSize,
      overflow: 'hidden',
      textShadowRadius: 0,
    }),
  }
}
