import { PixelRatio, Text, type TextProps } from 'react-native'

export interface EineZeileProps extends TextProps {
  groesse: number
  /** The share of its size down to which the text shrinks before it is cut, however large the system's letters are. */
  bis?: number
}

/** A text in one line, which shrinks to fit its room. */
export const EineZeile = ({ groesse, bis = 0.75, style, ...text }: EineZeileProps) => (
  <Text
    numberOfLines={1}
    adjustsFontSizeToFit
    minimumFontScale={text.allowFontScaling === false ? bis : bis / Math.max(1, PixelRatio.getFontScale())}
    style={[style, { fontSize: groesse }]}
    {...text}
  />
)
