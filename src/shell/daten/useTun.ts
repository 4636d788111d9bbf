import { useCallback, useRef, useState } from 'react'

/**
 * A call that a tap starts. A second tap does nothing while the first runs; the message of a failure
 * stays until the next try, in `fehler` or where `melden` puts it. `tu` answers undefined when the action failed or did
 * not start.
 */
export function useTun(melden?: (fehler: string) => void) {
  const [laeuft, setLaeuft] = useState(false)
  const [eigener, setEigener] = useState('')
  const setFehler = melden ?? setEigener
  // State alone would let two taps through before the next draw.
  const besetzt = useRef(false)

  const tu = useCallback(
    async <T>(aktion: () => Promise<T>): Promise<T | undefined> => {
      if (besetzt.current) return undefined
      besetzt.current = true
      setFehler('')
      setLaeuft(true)
      try {
        return await aktion()
      } catch (grund) {
        setFehler((grund as Error).message)
        return undefined
      } finally {
        besetzt.current = false
        setLaeuft(false)
      }
    },
    [setFehler],
  )

  return { tu, laeuft, fehler: eigener, setFehler }
}
