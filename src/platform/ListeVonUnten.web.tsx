import {
  memo,
  type ReactElement,
  startTransition,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native'
import type { ListeVonUntenProps } from './ListeVonUnten'

/** Rows that are built at the opening, and again whenever the member nears the first of them. */
const SCHRITT = 20

/**
 * A long list that opens at its last row. Earlier rows are built as the member scrolls up to them, and stay:
 * so they stand in the page in the order in which the Tab key, a screen reader and a copied passage take them.
 * On a long way up, those passed over keep their place empty until the member comes near them.
 */
export function ListeVonUnten<T>(props: ListeVonUntenProps<T>) {
  const { data, keyExtractor, renderItem, kopf, ref } = props
  const [gebaut, setGebaut] = useState(SCHRITT)
  const rolle = useRef<ScrollViewInstance>(null)
  const luft = useRef<ViewInstance>(null)
  const [naehe] = useState(naeheMelden)
  const [ziel, setZiel] = useState<{ vomEnde: number; darueber: number }>()
  useImperativeHandle(
    ref,
    () => ({
      zumEnde: () => rolle.current?.scrollTo({ y: 0 }),
      hinScrollen(nummer, darueber) {
        hoeheSchaetzen(luft.current)
        startTransition(() => {
          const vomEnde = data.length - nummer
          setGebaut((bisher) => Math.max(bisher, vomEnde + SCHRITT))
          setZiel({ vomEnde, darueber })
        })
      },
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
      {data.slice(-gebaut).map((item, i, { length }) => (
        <Zeile
          key={keyExtractor(item)}
          item={item}
          renderItem={renderItem}
          sofort={!ziel || Math.abs(length - i - ziel.vomEnde) < SCHRITT}
          naehe={naehe}
        />
      ))}
    </ScrollView>
  )
}

interface ZeileProps<T> extends Pick<ListeVonUntenProps<T>, 'renderItem'> {
  item: T
  /** Not only once the member is near. */
  sofort: boolean
  naehe: ReturnType<typeof naeheMelden>
}

const Zeile = memo(function Zeile<T>({ item, renderItem, sofort, naehe }: ZeileProps<T>) {
  const hier = useRef<ViewInstance>(null)
  const [da, setDa] = useState(sofort)
  if (sofort && !da) setDa(true)
  useEffect(() => (da ? undefined : naehe(hier.current, () => setDa(true))), [da, naehe])
  return (
    <View ref={hier} style={stil.zeile}>
      {da ? renderItem({ item }) : null}
    </View>
  )
}) as <T>(props: ZeileProps<T>) => ReactElement

/** Tells each row as it comes within two screens of the window; one observer serves them all. */
function naeheMelden() {
  const wartende = new Map<Element, () => void>()
  let waechter: IntersectionObserver | undefined
  const melden = (zeilen: IntersectionObserverEntry[]) => {
    for (const { isIntersecting, target } of zeilen) if (isIntersecting) wartende.get(target)?.()
  }
  return (zeile: ViewInstance | null, tun: () => void) => {
    const element = zeile as unknown as HTMLElement
    const root = element.parentElement?.parentElement
    waechter ??= new IntersectionObserver(melden, { root, rootMargin: '200% 0px' })
    wartende.set(element, tun)
    waechter.observe(element)
    return () => {
      wartende.delete(element)
      waechter?.unobserve(element)
    }
  }
}

/** Rows never seen count as high as those here are in the middle: a way past them then shifts little. */
function hoeheSchaetzen(zeile: ViewInstance | null): void {
  const inhalt = (zeile as unknown as HTMLElement | null)?.parentElement
  inhalt?.style.setProperty('--zeile', `${Math.round(inhalt.scrollHeight / inhalt.childElementCount)}px`)
}

/** In so many frames the rows around a place get their true heights, which shift it. */
const RUHE = 12

/** The eye follows a short way alone. */
function hinrollen(zeile: HTMLElement): void {
  const weit = Math.abs(zeile.getBoundingClientRect().top) > 3 * window.innerHeight
  if (weit) festhalten(zeile)
  else zeile.scrollIntoView({ behavior: 'smooth' })
}

/** Keeps the row in its place until all is quiet around it, or the member goes on by themselves. */
function festhalten(zeile: HTMLElement): void {
  const ende = new AbortController()
  for (const weiter of ['wheel', 'touchstart', 'keydown']) {
    window.addEventListener(weiter, () => ende.abort(), { signal: ende.signal, passive: true })
  }
  const bild = (noch: number) => {
    if (ende.signal.aborted) return
    zeile.scrollIntoView()
    if (noch) requestAnimationFrame(() => bild(noch - 1))
    else ende.abort()
  }
  bild(RUHE)
}

const stil = StyleSheet.create({
  // Whatever comes or goes above, and whatever room the list is given: its end stays where it is.
  vonUnten: { flexDirection: 'column-reverse' },
  inhalt: { flexGrow: 1, paddingBottom: 4 },
  luft: { flexGrow: 1 },
  // The browser lays out those near the window alone; the others count with a height guessed or remembered.
  zeile: { contentVisibility: 'auto', containIntrinsicSize: 'auto var(--zeile, 80px)' } as object,
})
