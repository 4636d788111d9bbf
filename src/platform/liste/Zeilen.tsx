import { Fragment, memo, type ReactElement, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import type { Block } from './bloecke'
import type { Rolle } from './platzHalten'

/** So high is a row that has never been drawn, as far as those here tell. */
let ueblich = 80

/** Where a list is to go. */
export interface Ziel {
  block: string
  zeile: number
  /** So much shows above it; without a word it is the end that shows. */
  darueber?: number
}

interface Props<T> {
  block: Block<T>
  keyExtractor: (zeile: T) => string
  renderItem: (info: { item: T }) => ReactElement
  /** It shows before anybody knows whether it is near. */
  sofort: boolean
  /** Where in it the list is to go. */
  ziel?: Ziel
  rolle?: Pick<Rolle, 'beobachten'> & Partial<Rolle>
}

/** Rows of a browser's list. Far from the window they give up what they hold, and keep their height. */
export const Zeilen = memo(function Zeilen<T>(props: Props<T>) {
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
    if (zeile instanceof HTMLElement) rolle?.hinrollen?.(zeile, ziel?.darueber)
  }, [ziel, rolle])

  return (
    <View ref={hier} style={[stil.block, { height: hoehe }]}>
      {hoehe === undefined
        ? block.zeilen.map((item) => <Fragment key={keyExtractor(item)}>{renderItem({ item })}</Fragment>)
        : null}
    </View>
  )
}) as <T>(props: Props<T>) => ReactElement

/** The keyboard is in it, or a passage of it is being copied. */
const inGebrauch = (block: HTMLElement): boolean =>
  block.contains(document.activeElement) || document.getSelection()?.containsNode(block, true) === true

const stil = StyleSheet.create({
  // Moved by another above it, it need not be laid out and painted anew.
  // The ring around a focused row reaches beyond it.
  block: { contain: 'content', overflowClipMargin: '4px' } as object,
})
