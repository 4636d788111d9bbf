import { FlashList, type FlashListProps } from '@shopify/flash-list'

/** A long list that scrolls: only the rows near the window are built, and reused for others. */
export const Liste = <T,>(props: FlashListProps<T>) => <FlashList {...props} />
