import { type Ref, useLayoutEffect, useRef } from 'react'
import { View, type ViewInstance, type ViewProps } from 'react-native'

type Punkt = readonly [x: number, y: number]

interface Props extends ViewProps {
  colors: readonly string[]
  /** From 0 to 1. */
  locations?: readonly number[] | null
  startPoint?: Punkt
  endPoint?: Punkt
}

/**
 * The ground of a `LinearGradient`. Its own would draw each twice, to turn the slanting ones as wide and high as they
 * have become: here the browser is told the angle alone, before it paints.
 */
function Verlaufsbild({
  colors,
  locations,
  startPoint = [0, 0],
  endPoint = [0, 1],
  style,
  ...kasten
}: Props) {
  const ref = useRef<HTMLElement>(null)
  const [x, y] = [endPoint[0] - startPoint[0], endPoint[1] - startPoint[1]]

  useLayoutEffect(() => {
    const element = ref.current
    if (!element || !x || !y) return
    const waechter = new ResizeObserver(() =>
      element.style.setProperty('--winkel', winkel(x * element.offsetWidth, y * element.offsetHeight)),
    )
    waechter.observe(element)
    return () => waechter.disconnect()
  }, [x, y])

  const farben = colors.map((farbe, i) => (locations?.[i] ? `${farbe} ${locations[i] * 100}%` : farbe))
  const backgroundImage = `linear-gradient(var(--winkel, ${winkel(x, y)}), ${farben.join()})`
  return (
    <View
      ref={ref as unknown as Ref<ViewInstance>}
      {...kasten}
      style={[style, { backgroundImage } as object]}
    />
  )
}

/** Browsers begin upwards, and turn with the clock. */
const winkel = (x: number, y: number): string => `${90 + (Math.atan2(y, x) * 180) / Math.PI}deg`

export { Verlaufsbild as default }
