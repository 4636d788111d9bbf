import { StyleSheet, View } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import Animated, { useAnimatedProps, useSharedValue } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { scheduleOnRN } from 'react-native-worklets'
import { strichdicke } from '../overlay/masse'
import { strichweg } from '../overlay/strichweg'
import type { Strichzug } from '../overlay/typen'
import { klemmen } from './lageAendern'
import { mitPunkt } from './mitPunkt'

const BewegterWeg = Animated.createAnimatedComponent(Path)

type Punkte = Strichzug['punkte']

interface Props {
  box: { w: number; h: number }
  farbe: string
  onStrich: (punkte: Punkte) => void
}

/** Takes the finger's strokes. The line follows beside the app's own thread, which hears of it when it is done. */
export function Zeichenflaeche({ box: { w, h }, farbe, onStrich }: Props) {
  const punkte = useSharedValue<Punkte>([])
  const fertig = (neue: Punkte) => {
    onStrich(neue)
    punkte.value = []
  }
  const zeichnen = usePanGesture({
    minDistance: 0,
    maxPointers: 1,
    onBegin: ({ x, y }) => {
      'worklet'
      punkte.value = [[klemmen(x / w, 0, 1), klemmen(y / h, 0, 1)]]
    },
    onUpdate: ({ x, y }) => {
      'worklet'
      punkte.value = mitPunkt(punkte.value, [klemmen(x / w, 0, 1), klemmen(y / h, 0, 1)])
    },
    onDeactivate: () => {
      'worklet'
      scheduleOnRN(fertig, punkte.value)
    },
  })
  const weg = useAnimatedProps(() => ({ d: strichweg(punkte.value, w, h) }))
  return (
    <GestureDetector gesture={zeichnen}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={w} height={h}>
          <BewegterWeg
            animatedProps={weg}
            fill="none"
            stroke={farbe}
            strokeWidth={strichdicke(12, w)}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      </View>
    </GestureDetector>
  )
}
