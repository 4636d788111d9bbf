import { useState } from 'react'
import { einfachSetzen } from './einfach'

/**
 * Turns simple mode on and off. Every tap counts, also one that takes back the tap before; the message is that
 * of the last to end. `setzen` answers whether the back end has taken it.
 */
export function useEinfachSetzen() {
  const [unterwegs, setUnterwegs] = useState(0)
  const [fehler, setFehler] = useState('')

  async function setzen(neu: boolean): Promise<boolean> {
    setFehler('')
    setUnterwegs((zahl) => zahl + 1)
    try {
      await einfachSetzen(neu)
      setFehler('')
      return true
    } catch (grund) {
      setFehler((grund as Error).message)
      return false
    } finally {
      setUnterwegs((zahl) => zahl - 1)
    }
  }

  return { setzen, laeuft: unterwegs > 0, fehler }
}
