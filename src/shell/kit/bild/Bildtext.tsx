import { Text, type TextProps } from 'react-native'

/** Words and signs that belong to a picture: the system's larger letters leave them in their place. */
export const Bildtext = (props: TextProps) => <Text allowFontScaling={false} {...props} />
