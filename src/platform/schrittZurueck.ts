import { useCallback } from 'react'
import { zurueckTaste } from './bedienung'
import { useFokus } from './useFokus'

/**
 * Lets the system's way back lead from a later step of a screen to the one before; without a `schritt` it leaves the
 * screen. The answer is to be called before the screen goes by itself.
 */
export function useSchrittZurueck(schritt: string | undefined, zurueck: () => void): () => Promise<void> {
  useFokus(useCallback(() => (schritt ? zurueckTaste(zurueck) : undefined), [schritt, zurueck]))
  return fertig
}

const fertig = async () => undefined
