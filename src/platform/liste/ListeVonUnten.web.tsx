import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { bloecke } from './bloecke'
import type { ListeVonUntenProps } from './ListeVonUnten'
import { platzHalten, type Rolle } from './platzHalten'
import { Zeilen, type Ziel } from './Zeilen'

/** Blocks at the list's end that show at once. */
const SOFORT = 5

/** Screens from either end at which more rows are asked for. */
const VORAUS = 4

/**
 * A long list that opens at its last row. Rows far from the window give up what they hold, in blocks that keep their
 * height and their order in the page: in that order the Tab key, a screen reader and a copied passage take them.
 */
export function ListeVonUnten<T>(props: ListeVonUntenProps<T>) {
  const { data, keyExtractor, renderItem, kopf, vorne, hinten, onFern, ref } = props
  const [alle, setAlle] = useState(() => ({ data, bloecke: bloecke(data, keyExtractor, []) }))
  if (alle.data !== data) setAlle({ data, bloecke: bloecke(data, keyExtractor, alle.bloecke) })
  const scroller = useRef<ScrollViewInstance>(null)
  const [rolle, setRolle] = useState<Rolle>()
  const [ziel, setZiel] = useState<Ziel>()

  const jetzt = useRef({ vorne, hinten, onFern })
  const nachsehen = useRef(() => {})
  useLayoutEffect(() => {
    jetzt.current = { vorne, hinten, onFern }
  })

  useLayoutEffect(() => {
    const fenster = scroller.current?.getScrollableNode() as unknown as HTMLElement
    nachsehen.current = () => {
      const { scrollTop, clientHeight, scrollHeight } = fenster
      const darunter = scrollHeight - clientHeight - scrollTop
      if (scrollTop < VORAUS * clientHeight) jetzt.current.vorne?.()
      if (darunter < VORAUS * clientHeight) jetzt.current.hinten?.()
      jetzt.current.onFern?.(darunter > 2 * clientHeight)
    }
    const neue = platzHalten(fenster, fenster.firstElementChild?.lastElementChild as HTMLElement, {
      offen: () => jetzt.current.hinten !== undefined,
      gerollt: nachsehen.current,
    })
    setRolle(neue)
    return neue.ende
  }, [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: with other rows the way to either end is another.
  useEffect(() => nachsehen.current(), [data])

  const hin = (nummer: number, darueber?: number) => {
    const block = alle.bloecke.find(({ zeilen }) => zeilen.includes(data[nummer] as T))
    if (block) setZiel({ block: block.schluessel, zeile: block.zeilen.indexOf(data[nummer] as T), darueber })
  }
  useImperativeHandle(ref, () => ({
    hinScrollen: hin,
    zumEnde: () => hin(data.length - 1),
  }))

  return (
    <ScrollView ref={scroller} contentContainerStyle={stil.inhalt}>
      {kopf}
      <View style={stil.luft} />
      <View style={stil.bloecke}>
        {alle.bloecke.map((block, i, { length }) => (
          <Zeilen
            key={block.schluessel}
            block={block}
            keyExtractor={keyExtractor}
            renderItem={renderItem}
            sofort={i >= length - SOFORT}
            ziel={ziel?.block === block.schluessel ? ziel : undefined}
            rolle={rolle}
          />
        ))}
      </View>
    </ScrollView>
  )
}

const stil = StyleSheet.create({
  inhalt: { flexGrow: 1, paddingBottom: 4 },
  luft: { flexGrow: 1 },
  // One below the other without a flexible box around them, which would measure all of them for each that changes.
  bloecke: { display: 'block' } as object,
})
