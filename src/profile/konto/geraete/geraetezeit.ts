import { geschrieben } from '@/shell/schreibweise/zeit'

const FELDER = {
  day: '2-digit',
  month: '2-digit',
  year: 'numeric',
  hour: '2-digit',
  minute: '2-digit',
} as const

/** When a device was last used: "01.03.2026 09:05" on this device's clock, or the text itself where it tells no time. */
export const geraetezeit = (text: string): string =>
  geschrieben(text, FELDER).replace(',', '') || text.slice(0, 16)
