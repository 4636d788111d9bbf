import { useEinfach } from './einfach/einfach'
import { useSchmal } from './useSchmal'

/** Whether letters are too large for words side by side: in simple mode, or as the system's settings ask for. */
export function useGross(): boolean {
  const schmal = useSchmal(280)
  return useEinfach() || schmal
}
