import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { EINE_SEITE } from '@/platform/liste/seitenweise'
import { useStill } from '@/shell/useStill'
import { seiteBei } from './feed'

export interface BlaetternRef {
  /** So many pages on; one that is still on its way there counts as reached. */
  weiter: (um: number) => void
}

const FAHRT_MS = 600

interface Props<T> {
  eintraege: readonly T[]
  schluessel: (eintrag: T) => string
  stelle: number
  onStelle: (stelle: number) => void
  /** Only the pages around the one that shows are drawn. */
  seite: (eintrag: T, hier: boolean) => ReactNode
  ref: Ref<BlaetternRef>
}

/** Pages as high as their place, one below the other. Where each stands is computed, so their number costs nothing. */
export function Blaettern<T>({ eintraege, schluessel, stelle, onStelle, seite, ref }: Props<T>) {
  const still = useStill()
  const rolle = useRef<ScrollViewInstance>(null)
  const [hoehe, setHoehe] = useState(0)

  const ziel = useRef({ seite: 0, bis: 0 })

  // Where the page before has gone, or the phone was turned, the same one stays in place.
  const lage = useRef({ y: 0, hoehe: 0 })
  useLayoutEffect(() => {
    const { y, hoehe: vorher } = lage.current
    if (!hoehe || (vorher === hoehe && seiteBei(y, hoehe, stelle) === stelle)) return
    lage.current = { y: stelle * hoehe, hoehe }
    rolle.current?.scrollTo({ y: stelle * hoehe, animated: false })
  }, [stelle, hoehe])

  useImperativeHandle(ref, () => ({
    weiter(um) {
      const ab = Date.now() < ziel.current.bis ? ziel.current.seite : stelle
      const seite = Math.min(eintraege.length - 1, Math.max(0, ab + um))
      ziel.current = { seite, bis: Date.now() + FAHRT_MS }
      rolle.current?.scrollTo({ y: seite * hoehe, animated: !still })
    },
  }))

  return (
    <View style={stil.raum} onLayout={({ nativeEvent: { layout } }) => setHoehe(layout.height)}>
      {hoehe > 0 && (
        <ScrollView
          ref={rolle}
          tabIndex={-1}
          pagingEnabled
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
            // While its own height changes it says where it was.
            if (Math.abs(layoutMeasurement.height - hoehe) > 1) return
            lage.current.y = contentOffset.y
            const neue = Math.min(eintraege.length - 1, seiteBei(contentOffset.y, hoehe, stelle))
            if (neue !== stelle) onStelle(neue)
          }}
        >
          {eintraege.map((eintrag, i) => (
            <View key={schluessel(eintrag)} style={[{ height: hoehe }, EINE_SEITE]}>
              {Math.abs(i - stelle) <= 1 && seite(eintrag, i === stelle)}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  )
}

const stil = StyleSheet.create({ raum: { flex: 1 } })
