import { use, useEffect, useId, useInsertionEffect } from 'react'
import { LaufendesCtx } from './NeueFarben'

/**
 * Keeps the screen as it is while something runs on it or is half filled in: a call, a recording, a form. New colours
 * and a new language would otherwise mount it anew at once. With `gleichDanach` they come at its end, else when the
 * member leaves the screen, which may still show how it went.
 */
export function useLaeuft(laeuft: boolean, gleichDanach = false): void {
  const { laufendes, nachholen } = use(LaufendesCtx)
  const id = useId()

  // Unlike other effects it stays while the screen is hidden behind others.
  useInsertionEffect(() => {
    if (!laeuft) return
    laufendes.add(id)
    return () => {
      laufendes.delete(id)
    }
  }, [laufendes, id, laeuft])

  useEffect(() => {
    if (laeuft && gleichDanach) return nachholen
  }, [laeuft, gleichDanach, nachholen])
}
