import { Fragment, startTransition, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, View, type ViewInstance } from 'react-native'
import type { ListeProps } from './Liste'

/**
 * Rows that are built at the opening, and again whenever the member nears the last of them: so few that no
 * frame has to wait for them.
 */
const SCHRITT = 10

/**
 * A long list that scrolls. Later rows are built as the member scrolls down to them, and stay: so they stand
 * in the page in the order in which the Tab key and a screen reader take them.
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
  const [gebaut, setGebaut] = useState(SCHRITT)
  const [bisher, setBisher] = useState(wahl)
  if (wahl !== bisher) {
    setBisher(wahl)
    setGebaut(SCHRITT)
  }
  const rolle = useRef<ScrollViewInstance>(null)
  const ende = useRef<ViewInstance>(null)
  const fehltNoch = gebaut < data.length

  useImperativeHandle(ref, () => ({ nachOben: () => rolle.current?.scrollTo({ y: 0 }) }), [])

  // Anew after each step, as an observer speaks up only once while the end stays near.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `gebaut` is the step.
  useEffect(() => {
    const marke = ende.current as unknown as HTMLElement | null
    if (!marke || !fehltNoch) return
    const waechter = new IntersectionObserver(
      ([stand]) => stand?.isIntersecting && startTransition(() => setGebaut((bisher) => bisher + SCHRITT)),
      { root: marke.parentElement?.parentElement, rootMargin: '300%' },
    )
    waechter.observe(marke)
    return () => waechter.disconnect()
  }, [gebaut, fehltNoch])

  return (
    <ScrollView {...rest} ref={rolle}>
      {ListHeaderComponent}
      {data.slice(0, gebaut).map((item, i) => (
        <Fragment key={keyExtractor(item, i)}>{renderItem({ item })}</Fragment>
      ))}
      <View ref={ende} />
      {fehltNoch ? null : ListFooterComponent}
    </ScrollView>
  )
}
