import { useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { tastaturHoeren } from './tastatur'

/** What the keyboard leaves of the window's height. */
export function useFreieHoehe(): number {
  const [tastatur, setTastatur] = useState(0)
  useEffect(() => tastaturHoeren(setTastatur), [])
  return useWindowDimensions().height - tastatur
}
