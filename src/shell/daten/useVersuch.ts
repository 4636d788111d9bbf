import { useRef } from 'react'
import { neuerName } from './senden/neuerName'

/** Names a try to sign in: the same code again is the same try, as the reply to the first may have been lost. */
export function useVersuch(): (was: string) => string {
  const letzter = useRef({ was: '', name: '' })
  return (was) => {
    if (letzter.current.was !== was) letzter.current = { was, name: neuerName() }
    return letzter.current.name
  }
}
