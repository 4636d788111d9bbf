import { type Href, router, useNavigation } from 'expo-router'
import { useCallback, useRef } from 'react'
import { fokusMerken } from '@/platform/bedienung'
import { useFokus } from '@/platform/useFokus'

/**
 * Opens another screen, and only one: while it comes, a second tap still reaches the screen being left.
 * Back on this one, the keyboard goes on from where it was.
 */
export function useGehen(): (ort: Href) => void {
  const navigation = useNavigation()
  const fokusZurueck = useRef(() => {})

  useFokus(useCallback(() => fokusZurueck.current(), []))

  return useCallback(
    (ort) => {
      if (!navigation.isFocused()) return
      fokusZurueck.current = fokusMerken()
      router.push(ort)
    },
    [navigation],
  )
}
