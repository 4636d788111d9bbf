import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

export interface ListeVonUntenRef {
  zumEnde: () => void
  /** Scrolls to the row with this number, so that it stands so far below the top. */
  hinScrollen: (nummer: number, darueber: number) => void
}

export interface ListeVonUntenProps<T> {
  data: readonly T[]
  keyExtractor: (eintrag: T) => string
  /** Rows of one kind may take each other's place. */
  getItemType: (eintrag: T) => string
  renderItem: (info: { item: T }) => ReactElement
  /** Stands above the first row. */
  kopf?: ReactElement
  /** Brings earlier rows, as the member nears the first; nothing happens when there are none. */
  vorne?: () => void
  /** Brings later rows: the list goes on below its last one. */
  hinten?: () => void
  /** Whether the member is some screens away from the last row. */
  onFern?: (fern: boolean) => void
  ref?: Ref<ListeVonUntenRef>
}

const VON_UNTEN = { startRenderingFromBottom: true }

/** Screens from either end at which more rows are asked for. */
const VORAUS = 4
const UNTEN_LUFT = { paddingBottom: 4 }

/**
 * A long list that opens at its last row. Only the rows near the window are built, and then reused for others:
 * what a row keeps in a state of its own would show in another.
 */
export function ListeVonUnten<T>({ kopf, vorne, hinten, onFern, ref, ...rest }: ListeVonUntenProps<T>) {
  const liste = useRef<FlashListRef<T>>(null)
  const amEnde = useRef(true)
  useImperativeHandle(
    ref,
    () => ({
      zumEnde: () => void liste.current?.scrollToEnd({ animated: true }),
      hinScrollen: (index, darueber) =>
        void liste.current?.scrollToIndex({ index, animated: true, viewOffset: -darueber }),
    }),
    [],
  )

  const merken = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const darunter = contentSize.height - contentOffset.y - layoutMeasurement.height
    amEnde.current = darunter < 40 && !hinten
    onFern?.(darunter > 2 * layoutMeasurement.height)
  }
  return (
    <FlashList
      {...rest}
      ref={liste}
      ListHeaderComponent={kopf}
      maintainVisibleContentPosition={VON_UNTEN}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={UNTEN_LUFT}
      onScroll={merken}
      onStartReached={vorne}
      onStartReachedThreshold={VORAUS}
      onEndReached={hinten}
      onEndReachedThreshold={VORAUS}
      // Less room, as for a longer text below: the last row must not slip out of sight.
      onLayout={() => amEnde.current && liste.current?.scrollToEnd({ animated: false })}
    />
  )
}
