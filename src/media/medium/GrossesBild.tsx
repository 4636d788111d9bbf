import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import type { Quelle } from '@/platform/medien/geschuetzt'
import { NochNichtDa } from '@/shell/kit/bild/NochNichtDa'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { laedtNicht } from './laedtNicht'

interface Props {
  quelle?: Quelle
  label?: string
  weich?: number
  masse: { width: number; height: number }
  /** What lies over it; without the picture that would lie on nothing. */
  children?: ReactNode
}

/** A picture seen whole on the dark of a full view, which stays no black page while it is on its way, or when it fails. */
export function GrossesBild({ masse, children, ...bild }: Props) {
  const [stand, setStand] = useState<'da' | 'fehlt'>()
  return (
    <View style={masse}>
      <Schutzbild
        ganz
        {...bild}
        onDa={() => setStand('da')}
        onFehler={() => setStand('fehlt')}
        style={masse}
      />
      {stand === 'da' ? children : <NochNichtDa grund={stand && laedtNicht()} />}
    </View>
  )
}
