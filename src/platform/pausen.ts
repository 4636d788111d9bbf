/** A touch may wait so long for its answer. */
const AM_STUECK_MS = 8

/** To be awaited between the parts of long work: from time to time it lets the screen draw. */
export function pausen(): () => Promise<void> {
  let seit = performance.now()
  return async () => {
    if (performance.now() - seit < AM_STUECK_MS) return
    await new Promise((weiter) => setTimeout(weiter))
    seit = performance.now()
  }
}
