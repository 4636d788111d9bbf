/** A long list that scrolls: only the rows near the window are built, and reused for others. */
export { FlashList as Liste } from '@shopify/flash-list'
