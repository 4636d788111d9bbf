import { Bildtext } from '@/shell/kit/bild/Bildtext'
import { textmass } from './masse'
import type { Storytext } from './typen'

export const TextAnsicht = ({ e }: { e: Storytext }) => (
  <Bildtext
    style={{
      color: e.farbe,
      fontSize: textmass(e).fontSize,
      fontWeight: '800',
      textAlign: 'center',
      textShadowColor: 'rgba(0,0,0,.6)',
      textShadowRadius: 6,
      textShadowOffset: { width: 0, height: 1 },
    }}
  >
    {e.text}
  </Bildtext>
)
