import { useNavigation } from 'expo-router'
import { type EffectCallback, useEffect } from 'react'

/**
 * Does something whenever the screen around comes to the front, and ends it as the screen is left. The router's own
 * `useFocusEffect` does so too, but draws its component twice as it appears.
 */
export function useFokus(tun: EffectCallback): void {
  const navigation = useNavigation()

  useEffect(() => {
    let ende: ReturnType<EffectCallback>
    let vorn = false
    const kommen = () => {
      // A screen that has just been built may hear of it once more.
      if (!vorn) ende = tun()
      vorn = true
    }
    const gehen = () => {
      ende?.()
      ende = undefined
      vorn = false
    }
    if (navigation.isFocused()) kommen()
    const hoerer = [navigation.addListener('focus', kommen), navigation.addListener('blur', gehen)]
    return () => {
      for (const weg of hoerer) weg()
      gehen()
    }
  }, [navigation, tun])
}
