import { use, useId, useInsertionEffect } from 'react'
import { LaufendesCtx } from './NeueFarben'

/**
 * Keeps the screen as it is while something runs on it or is half filled in: a call, a recording, a form. New colours
 * and a new language would otherwise mount it anew at once.
 */
export function useLaeuft(laeuft: boolean): void {
  const laufendes = use(LaufendesCtx)
  const id = useId()

  // Unlike other effects it stays while the screen is hidden behind others.
  useInsertionEffect(() => {
    if (!laeuft) return
    laufendes.add(id)
    return () => {
      laufendes.delete(id)
    }
  }, [laufendes, id, laeuft])
}
