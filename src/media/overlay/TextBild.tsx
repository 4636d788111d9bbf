import { View } from 'react-native'
import { Bildtext } from '@/shell/kit/bild/Bildtext'
import type { Kreativ } from '../kreativ/typen'
import { textbox, textgroesse } from './masse'
import { schriftStil } from './schriftStil'
import type { Textstueck } from './typen'

interface Props {
  s: Textstueck
  /** The picture's width. */
  w: number
  k: Kreativ
}

/** A text as it stands on a picture: the editor and all who see it later draw it by this. */
export function TextBild({ s, w, k }: Props) {
  const fontSize = textgroesse(s, w)
  const band = k.alle.schriften[s.stil ?? '']?.band
  const text = (
    <Bildtext
      style={[
        {
          color: s.farbe,
          fontSize,
          lineHeight: fontSize * 1.25,
          fontWeight: '800',
          textAlign: 'center',
          paddingHorizontal: fontSize * 0.5,
          textShadowColor: 'rgba(0,0,0,.55)',
          textShadowRadius: 4,
          textShadowOffset: { width: 0, height: 0 },
        },
        schriftStil(k, s, fontSize),
        band !== undefined && { textShadowRadius: 0 },
      ]}
    >
      {s.text}
    </Bildtext>
  )
  // A band reaches from edge to edge, whatever the text's place.
  if (band)
    return <View style={{ width: w, paddingVertical: (4 * w) / 360, backgroundColor: band }}>{text}</View>
  return <View style={{ width: textbox(s, w).breite, alignItems: 'center' }}>{text}</View>
}
