import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react'

export interface ListeRef {
  /** So far down. */
  zu: (y: number) => void
  /** To a place in the footer, so far below its upper edge: a phone's list can only go to its end. */
  zumFuss: (versatz: () => number) => void
}

export interface ListeProps<T>
  extends Pick<
    FlashListProps<T>,
    | 'contentContainerStyle'
    | 'extraData'
    | 'keyboardShouldPersistTaps'
    | 'nestedScrollEnabled'
    | 'onScroll'
    | 'refreshControl'
  > {
  data: readonly T[]
  /** What the rows are a choice of: with another choice the list begins anew. */
  wahl?: string
  keyExtractor: (eintrag: T) => string
  renderItem: (info: { item: T }) => ReactElement
  ListHeaderComponent?: ReactElement
  ListFooterComponent?: ReactElement | null
  ref?: Ref<ListeRef>
}

/** A long list that scrolls. Only the rows near the window are built, and reused for others. */
export function Liste<T>({ ref, wahl: _, ...rest }: ListeProps<T>) {
  const liste = useRef<FlashListRef<T>>(null)
  useImperativeHandle(
    ref,
    () => ({
      zu: (offset) => liste.current?.scrollToOffset({ offset, animated: true }),
      zumFuss: () => liste.current?.scrollToEnd({ animated: true }),
    }),
    [],
  )
  return (
    <FlashList
      {...rest}
      ref={liste}
      maintainVisibleContentPosition={OHNE_HALT}
      // The keyboard of a search would cover the last rows it has found.
      keyboardDismissMode="on-drag"
    />
  )
}

/** The list would follow its first row down, and hide the one that has just risen above it. */
const OHNE_HALT = { disabled: true }
