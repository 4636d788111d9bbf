import { type Href, router, useNavigation } from 'expo-router'
import { useCallback, useRef } from 'react'
import { fokusMerken } from '@/platform/bedienung'
import { useFokus } from '@/platform/useFokus'

/** So long at most a screen keeps the member where they are before it comes: its code may still be on its way. */
const KOMMT_MS = 3000

/**
 * Opens another screen, and only one: while it comes, a second tap still reaches the screen being left.
 * Back on this one, the keyboard goes on from where it was.
 */
export function useGehen(): (ort: Href) => void {
  const navigation = useNavigation()
  const fokusZurueck = useRef(() => {})
  const gegangen = useRef(0)

  useFokus(
    useCallback(() => {
      gegangen.current = 0
      fokusZurueck.current()
    }, []),
  )

  return useCallback(
    (ort) => {
      if (!navigation.isFocused() || Date.now() - gegangen.current < KOMMT_MS) return
      gegangen.current = Date.now()
      fokusZurueck.current = fokusMerken()
      router.push(ort)
    },
    [navigation],
  )
}
