import { type ReactNode, type Ref, useEffect, useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native'
import type { Eigenschaft, Lauf, Spur } from './Bewegt'

interface Props {
  lauf?: Lauf
  fuellt?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A browser moves by itself what its own animations describe; ours would draw each step anew. */
export function Bewegt({ lauf, fuellt, style, children }: Props) {
  const kasten = useRef<HTMLElement>(null)

  useEffect(() => {
    const bewegt = kasten.current
    if (!lauf || !bewegt?.parentElement) return
    const bewegung = bewegt.animate(schritte(lauf), {
      duration: lauf.ms,
      easing: lauf.weich ? 'ease-in-out' : 'linear',
      iterations: Number.POSITIVE_INFINITY,
    })
    // It would go on out of sight, and with it the work.
    const waechter = new IntersectionObserver((staende) =>
      staende.at(-1)?.isIntersecting ? bewegung.play() : bewegung.pause(),
    )
    waechter.observe(bewegt.parentElement)
    return () => {
      waechter.disconnect()
      bewegung.cancel()
    }
  }, [lauf])

  return (
    <View style={[stil.raum, fuellt && stil.voll]}>
      <View ref={kasten as unknown as Ref<ViewInstance>} style={[fuellt && stil.voll, style]}>
        {children}
      </View>
    </View>
  )
}

function schritte({ spuren }: Lauf): Keyframe[] {
  const punkte = (Object.entries(spuren) as [Eigenschaft, Spur][]).flatMap(([name, { bei, wert }]) =>
    wert.map((zahl, i) => ({ ...CSS[name](zahl), offset: bei[i] ?? 1 })),
  )
  return punkte.sort((a, b) => a.offset - b.offset)
}

const CSS: Record<Eigenschaft, (wert: number) => Keyframe> = {
  translateX: (wert) => ({ translate: `${wert}px` }),
  translateY: (wert) => ({ translate: `0 ${wert}px` }),
  rotate: (wert) => ({ rotate: `${wert}deg` }),
  rotateY: (wert) => ({ rotate: `y ${wert}deg` }),
  scale: (wert) => ({ scale: wert }),
  scaleY: (wert) => ({ scale: `1 ${wert}` }),
  opacity: (opacity) => ({ opacity }),
}

const stil = StyleSheet.create({ raum: { perspective: 400 } as object, voll: { flex: 1 } })
