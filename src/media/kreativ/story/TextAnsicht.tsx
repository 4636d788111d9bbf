import { Text } from 'react-native'
import type { Storytext } from './typen'

export const TextAnsicht = ({ e: { text, farbe, groesse } }: { e: Storytext }) => (
  <Text
    style={{
      color: farbe,
      fontSize: 22 * groesse,
      fontWeight: '800',
      textAlign: 'center',
      textShadowColor: 'rgba(0,0,0,.6)',
      textShadowRadius: 6,
      textShadowOffset: { width: 0, height: 1 },
    }}
  >
    {text}
  </Text>
)
