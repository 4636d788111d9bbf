import { useMemo, useSyncExternalStore } from 'react'
import type { Wartend } from './auftrag'
import { ausgang } from './ausgang'

/** What goes this way and has not arrived, oldest first. */
export function useWartende<Bild>(reihe: string): readonly Wartend<Bild>[] {
  const alle = useSyncExternalStore(ausgang.hoeren, ausgang.alle)
  return useMemo(() => alle.filter((einer) => einer.reihe === reihe) as Wartend<Bild>[], [alle, reihe])
}
