import { leertaste } from '@/platform/bedienung'
import { Tippflaeche, type TippflaecheProps } from '../Tippflaeche'

export interface WahlProps extends Omit<TippflaecheProps, 'role' | 'onPress'> {
  an: boolean
  onPress?: () => void
  rolle?: 'checkbox' | 'radio' | 'switch' | 'tab'
}

/** Something to tap that is on or off, and says so to the screen reader. It never switches itself. */
export function Wahl({ an, onPress, rolle = 'checkbox', ...rest }: WahlProps) {
  const stand = rolle === 'tab' ? { 'aria-selected': an } : { 'aria-checked': an }
  return <Tippflaeche role={rolle} {...stand} onPress={onPress} {...leertaste(onPress)} {...rest} />
}
