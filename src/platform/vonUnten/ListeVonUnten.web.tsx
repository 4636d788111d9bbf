import {
  Fragment,
  memo,
  type ReactElement,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View, type ViewInstance } from 'react-native'
import { type Block, bloecke } from './bloecke'
import type { ListeVonUntenProps } from './ListeVonUnten'
import { platzHalten, type Rolle } from './platzHalten'

/** Blocks at the list's end that show at once. */
const SOFORT = 5

/** So high is a row that has never been drawn, as far as those here tell. */
let ueblich = 80

/** Screens from either end at which more rows are asked for. */
const VORAUS = 4

interface Ziel {
  block: string
  zeile: number
  /** So much shows above it; without a word it is the end that shows. */
  darueber?: number
}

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

interface ZeilenProps<T> extends Pick<ListeVonUntenProps<T>, 'keyExtractor' | 'renderItem'> {
  block: Block<T>
  /** It shows before anybody knows whether it is near. */
  sofort: boolean
  /** Where in it the list is to go. */
  ziel?: Ziel
  rolle?: Rolle
}

const Zeilen = memo(function Zeilen<T>(props: ZeilenProps<T>) {
  const { block, keyExtractor, renderItem, sofort, ziel, rolle } = props
  const hier = useRef<ViewInstance>(null)
  /** What is left of it while it is far. */
  const [hoehe, setHoehe] = useState(sofort ? undefined : block.zeilen.length * ueblich)
  const [erreicht, setErreicht] = useState<Ziel>()
  if (ziel && ziel !== erreicht) {
    setErreicht(ziel)
    setHoehe(undefined)
  }

  useLayoutEffect(() => {
    const element = hier.current as unknown as HTMLElement
    return rolle?.beobachten(element, (nah) => {
      if (!nah && inGebrauch(element)) return
      const { height } = element.getBoundingClientRect()
      if (!nah && element.childElementCount) {
        ueblich += (height / element.childElementCount - ueblich) / 10
      }
      setHoehe(nah ? undefined : height)
    })
  }, [rolle])

  // Only now the row is there.
  useLayoutEffect(() => {
    const zeile = ziel && (hier.current as unknown as HTMLElement).children[ziel.zeile]
    if (zeile instanceof HTMLElement) rolle?.hinrollen(zeile, ziel?.darueber)
  }, [ziel, rolle])

  return (
    <View ref={hier} style={[stil.block, { height: hoehe }]}>
      {hoehe === undefined
        ? block.zeilen.map((item) => <Fragment key={keyExtractor(item)}>{renderItem({ item })}</Fragment>)
        : null}
    </View>
  )
}) as <T>(props: ZeilenProps<T>) => ReactElement

/** The keyboard is in it, or a passage of it is being copied. */
const inGebrauch = (block: HTMLElement): boolean =>
  block.contains(document.activeElement) || document.getSelection()?.containsNode(block, true) === true

const stil = StyleSheet.create({
  inhalt: { flexGrow: 1, paddingBottom: 4 },
  luft: { flexGrow: 1 },
  // One below the other without a flexible box around them, which would measure all of them for each that changes.
  bloecke: { display: 'block' } as object,
  // Moved by another above it, it need not be laid out and painted anew.
  block: { contain: 'content' } as object,
})
