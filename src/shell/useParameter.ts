// biome-ignore lint/style/noRestrictedImports: the one place that reads them.
import { useLocalSearchParams } from 'expo-router'

/** What the address of a screen says. A link may name one thing twice: the first counts, as everywhere. */
export function useParameter<P extends { [name in keyof P]?: string }>(): P {
  const alle = useLocalSearchParams()
  const erste = Object.entries(alle).map(([name, wert]) => [name, Array.isArray(wert) ? wert[0] : wert])
  return Object.fromEntries(erste)
}
