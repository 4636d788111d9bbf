import { antwortet } from './antwortet.web'

/** A page outlives what fails in it, and the browser's console has it already. */
export function abstuerzeFangen(tun: (fehler: unknown, fatal: boolean, weiter: () => void) => void): void {
  const weiter = () => undefined
  window.addEventListener('error', ({ error }) => error && tun(error, false, weiter))
  window.addEventListener('unhandledrejection', ({ reason }) => {
    // A film that goes from the page while it loads tells it so.
    if (reason?.name !== 'AbortError') tun(reason, false, weiter)
  })
}

export async function neuStarten(): Promise<boolean> {
  const da = await antwortet()
  if (da) window.location.replace('/')
  return da
}
