import { useSyncExternalStore } from 'react'

const TAKT_MS = 20_000

const hoerer = new Set<() => void>()
let takt: ReturnType<typeof setInterval> | undefined

function hoeren(melden: () => void) {
  hoerer.add(melden)
  takt ??= setInterval(() => {
    for (const einer of hoerer) einer()
  }, TAKT_MS)
  return () => {
    hoerer.delete(melden)
    if (hoerer.size) return
    clearInterval(takt)
    takt = undefined
  }
}

/** A text that changes as time goes by, such as "5 Min."; it draws anew only when it reads differently. */
export const useZeittext = (text: () => string): string => useSyncExternalStore(hoeren, text)
