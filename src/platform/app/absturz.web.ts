import { antwortet } from './antwortet.web'

/** A page outlives what fails in it, and the browser's console has it already. */
export function abstuerzeFangen(tun: (fehler: unknown, fatal: boolean, weiter: () => void) => void): void {
  const weiter = () => undefined
  window.addEventListener('error', ({ error }) => error && tun(error, false, weiter))
  window.addEventListener('unhandledrejection', (ereignis) => {
    // A film that goes from the page while it loads tells it so: nothing has failed.
    if (ereignis.reason?.name === 'AbortError') ereignis.preventDefault()
    else tun(ereignis.reason, false, weiter)
  })
}

export async function neuStarten(): Promise<boolean> {
  const da = await antwortet()
  if (da) window.location.replace('/')
  return da
}
