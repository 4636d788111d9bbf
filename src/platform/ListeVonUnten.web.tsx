import { startTransition, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native'
import type { ListeVonUntenProps } from './ListeVonUnten'

/** Rows that are built at the opening, and again whenever the member nears the first of them. */
const SCHRITT = 20

/**
 * A long list that opens at its last row. Earlier rows are built as the member scrolls up to them, and stay:
 * so they stand in the page in the order in which the Tab key, a screen reader and a copied passage take them.
 */
export function ListeVonUnten<T>(props: ListeVonUntenProps<T>) {
  const { data, keyExtractor, renderItem, kopf, ref } = props
  const [gebaut, setGebaut] = useState(SCHRITT)
  const rolle = useRef<ScrollView>(null)
  const luft = useRef<View>(null)
  const [ziel, setZiel] = useState<{ vomEnde: number; darueber: number }>()
  useImperativeHandle(
    ref,
    () => ({
      zumEnde: () => rolle.current?.scrollTo({ y: 0 }),
      hinScrollen: (nummer, darueber) =>
        startTransition(() => {
          const vomEnde = data.length - nummer
          setGebaut((bisher) => Math.max(bisher, vomEnde + SCHRITT))
          setZiel({ vomEnde, darueber })
        }),
    }),
    [data.length],
  )

  // Only now the row is built.
  useEffect(() => {
    const inhalt = (luft.current as unknown as HTMLElement | null)?.parentElement?.children
    const zeile = ziel && (inhalt?.[inhalt.length - ziel.vomEnde] as HTMLElement | undefined)
    if (!zeile) return
    zeile.style.scrollMarginTop = `${ziel.darueber}px`
    hinrollen(zeile)
  }, [ziel])

  // The page counts the way from the end, upwards below zero.
  const nachladen = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const darueber = contentSize.height - layoutMeasurement.height + contentOffset.y
    if (darueber > 3 * layoutMeasurement.height || gebaut >= data.length) return
    startTransition(() => setGebaut(gebaut + SCHRITT))
  }
  return (
    <ScrollView
      ref={rolle}
      onScroll={nachladen}
      scrollEventThrottle={16}
      style={stil.vonUnten}
      contentContainerStyle={stil.inhalt}
    >
      {kopf}
      <View ref={luft} style={stil.luft} />
      {data.slice(-gebaut).map((item) => (
        <View key={keyExtractor(item)} style={stil.zeile}>
          {renderItem({ item })}
        </View>
      ))}
    </ScrollView>
  )
}

/** The eye follows a short way alone. After a long one the rows around get their true heights, and shift the place. */
function hinrollen(zeile: HTMLElement): void {
  const weit = Math.abs(zeile.getBoundingClientRect().top) > 3 * window.innerHeight
  zeile.scrollIntoView({ behavior: weit ? 'instant' : 'smooth' })
  if (weit) requestAnimationFrame(() => zeile.scrollIntoView())
}

const stil = StyleSheet.create({
  // Whatever comes or goes above, and whatever room the list is given: its end stays where it is.
  vonUnten: { flexDirection: 'column-reverse' },
  inhalt: { flexGrow: 1, paddingBottom: 4 },
  luft: { flexGrow: 1 },
  // The browser lays out those near the window alone; the others count with a height guessed or remembered.
  zeile: { contentVisibility: 'auto', containIntrinsicSize: 'auto 80px' } as object,
})
