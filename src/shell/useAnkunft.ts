import { useNavigation } from 'expo-router'
import { useEffect, useEffectEvent } from 'react'
import { useParameter } from './useParameter'

interface Parameter {
  /** What on the screen the member came for: a sheet or a card. */
  zu?: string
}

/** Hears which of these pieces of its screen the way here was for. */
export function useAnkunft(namen: readonly string[], ankommen: (name: string) => void): void {
  const { zu = '' } = useParameter<Parameter>()
  const navigation = useNavigation<{ setParams: (neu: Parameter) => void }>()
  const da = useEffectEvent(ankommen)
  const gemeint = namen.includes(zu)
  useEffect(() => {
    if (!gemeint) return
    // Once: whoever comes back finds the screen as they left it.
    navigation.setParams({ zu: undefined })
    da(zu)
  }, [gemeint, zu, navigation])
}
