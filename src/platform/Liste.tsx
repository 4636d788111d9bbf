import { FlashList, type FlashListProps } from '@shopify/flash-list'
import type { ReactElement } from 'react'

export interface ListeProps<T>
  extends Pick<
    FlashListProps<T>,
    'contentContainerStyle' | 'extraData' | 'keyboardShouldPersistTaps' | 'refreshControl'
  > {
  data: readonly T[]
  keyExtractor: (eintrag: T, nummer: number) => string
  renderItem: (info: { item: T }) => ReactElement
  ListHeaderComponent?: ReactElement
}

/** A long list that scrolls. Only the rows near the window are built, and reused for others. */
export const Liste = <T,>(props: ListeProps<T>) => (
  <FlashList {...props} maintainVisibleContentPosition={OHNE_HALT} />
)

/** The list would follow its first row down, and hide the one that has just risen above it. */
const OHNE_HALT = { disabled: true }
