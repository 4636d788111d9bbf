import { keineVerbindung } from '@/shell/daten/senden/senden'

/** No call can wait until a reply that a change of network has swallowed counts as lost. */
const GEDULD_MS = 3000
const FRAGEN = 3

/** Asks again beside a question that stays without an answer. The first answer counts, and the other questions end. */
export async function ersteAntwort<T>(fragen: (abbruch: AbortSignal) => Promise<T>): Promise<T> {
  const abbruch = new AbortController()
  const offen: Promise<{ antwort: T }>[] = []
  let uhr: ReturnType<typeof setTimeout> | undefined
  try {
    while (offen.length < FRAGEN) {
      offen.push(fragen(abbruch.signal).then((antwort) => ({ antwort })))
      const stille = new Promise<undefined>((weiter) => {
        uhr = setTimeout(() => weiter(undefined), GEDULD_MS)
      })
      const erste = await Promise.race([...offen, stille])
      clearTimeout(uhr)
      if (erste) return erste.antwort
    }
    throw keineVerbindung()
  } finally {
    clearTimeout(uhr)
    abbruch.abort()
  }
}
