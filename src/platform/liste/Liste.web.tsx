import { startTransition, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, View, type ViewInstance } from 'react-native'
import { bloecke } from './bloecke'
import type { ListeProps } from './Liste'
import { NAH, type Umgebung, umgebung } from './umgebung'
import { Zeilen } from './Zeilen'

/** Rows in the first picture, which is sooner there with few; the next ones follow right behind it. */
const ERSTE = 3

/** Rows of another choice. */
const ANFANG = 10

/** And whenever the member nears the last of them: so few that no frame has to wait for them. */
const SCHRITT = 4

/** Until what has just appeared in the footer has its place. */
const FUSS_MS = 120

/**
 * A long list that scrolls. Later rows are built as the member scrolls down to them. Far from the window they give up
 * what they hold, in blocks that keep their height and their order in the page.
 */
export function Liste<T>(props: ListeProps<T>) {
  const {
    data,
    wahl,
    keyExtractor,
    renderItem,
    ListHeaderComponent,
    ListFooterComponent,
    extraData: _,
    ref,
    ...rest
  } = props
  const [gebaut, setGebaut] = useState(ERSTE)
  const [bisher, setBisher] = useState(wahl)
  if (wahl !== bisher) {
    setBisher(wahl)
    setGebaut(ANFANG)
  }
  const [alle, setAlle] = useState(() => ({
    data,
    gebaut,
    bloecke: bloecke(data.slice(0, gebaut), keyExtractor, []),
  }))
  if (alle.data !== data || alle.gebaut !== gebaut) {
    setAlle({ data, gebaut, bloecke: bloecke(data.slice(0, gebaut), keyExtractor, alle.bloecke) })
  }
  const scroller = useRef<ScrollViewInstance>(null)
  const ende = useRef<ViewInstance>(null)
  const [rolle, setRolle] = useState<Umgebung>()
  const fehltNoch = gebaut < data.length

  const [zumFuss, setZumFuss] = useState<() => number>()
  const anzahl = data.length
  useImperativeHandle(
    ref,
    () => ({
      zu: (y) => scroller.current?.scrollTo({ y }),
      zumFuss: (versatz) => {
        // The footer comes after the last row.
        setGebaut((bisher) => Math.max(bisher, anzahl))
        setZumFuss(() => versatz)
      },
    }),
    [anzahl],
  )

  useEffect(() => {
    if (!zumFuss || fehltNoch) return
    const uhr = setTimeout(() => {
      const oben = (ende.current as unknown as HTMLElement | null)?.offsetTop ?? 0
      scroller.current?.scrollTo({ y: Math.max(0, oben + zumFuss()), animated: true })
      setZumFuss(undefined)
    }, FUSS_MS)
    return () => clearTimeout(uhr)
  }, [zumFuss, fehltNoch])

  useEffect(() => {
    const neue = umgebung(scroller.current?.getScrollableNode() as unknown as HTMLElement)
    setRolle(neue)
    return neue.ende
  }, [])

  // Anew after each step, as an observer speaks up only once while the end stays near.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `gebaut` is the step.
  useEffect(() => {
    const marke = ende.current as unknown as HTMLElement | null
    if (!marke || !fehltNoch) return
    const waechter = new IntersectionObserver(
      // A busy page hears of several changes at once: the last one counts.
      (wechsel) =>
        wechsel.at(-1)?.isIntersecting && startTransition(() => setGebaut((bisher) => bisher + SCHRITT)),
      { root: marke.parentElement?.parentElement, rootMargin: NAH },
    )
    waechter.observe(marke)
    return () => waechter.disconnect()
  }, [gebaut, fehltNoch])

  return (
    // Firefox makes each box that scrolls a stop of the Tab key: one that holds buttons needs none.
    <ScrollView tabIndex={-1} scrollEventThrottle={32} {...rest} ref={scroller}>
      {ListHeaderComponent}
      {alle.bloecke.map((block) => (
        <Zeilen key={block.schluessel} sofort {...{ block, keyExtractor, renderItem, rolle }} />
      ))}
      <View ref={ende} />
      {fehltNoch ? null : ListFooterComponent}
    </ScrollView>
  )
}
