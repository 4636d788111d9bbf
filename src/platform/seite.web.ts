import type { AlleTexte } from './seite'

/** On the page's own address: for another a browser asks leave before each call. */
export const backendFinden = (): string => `${window.location.origin}/api`

/** In development the back end serves its pages too, one port above the app. */
export function websiteFinden(): string {
  const { protocol, hostname, port } = window.location
  return `${protocol}//${hostname}:${Number(port || 80) + 1}`
}

/** A browser gets the screens, and what they say, as they are needed. */
export const NACH_UND_NACH = true

interface Lader {
  (wege: string[]): Promise<void>
  /** What is there already is drawn at once, without a pause to wait for it. */
  isReady: (wege: string[]) => boolean
}

/** The scripts of the first screens, and the texts themselves, by their language. All others need all texts. */
const OHNE_TEXTE = /\/(start|[a-z]{2})-[^/]*$/

const VERSUCHE = 5
const PAUSE_MS = 2000

/**
 * A screen's code comes with its first visit. React remembers a failure for good, so without this a tap during
 * a gap in the connection would end the whole app.
 */
export function geduldigNachladen(texte: AlleTexte): void {
  const ort = globalThis as unknown as { __loadBundleAsync: Lader }
  const laden = ort.__loadBundleAsync
  // In development the bundler's own messages come this way, and must show at once.
  if (__DEV__) return void texte.laden()
  const ohneTexte = (wege: string[]) => wege.every((weg) => OHNE_TEXTE.test(weg))
  const mitTexten = async (wege: string[]) => {
    await Promise.all([mitGeduld(() => laden(wege)), ohneTexte(wege) || texte.laden()])
  }
  ort.__loadBundleAsync = Object.assign(mitTexten, {
    isReady: (wege: string[]) => laden.isReady(wege) && (ohneTexte(wege) || texte.da()),
  })
}

/** Comes when the page has nothing to do, such as to follow a finger. Safari can't tell. */
export const ruhe = (): Promise<unknown> =>
  new Promise((weiter) => {
    if ('requestIdleCallback' in window) requestIdleCallback(weiter)
    else setTimeout(weiter, PAUSE_MS)
  })

/** Tries again after a failure, some times. */
export async function mitGeduld<T>(laden: () => Promise<T>): Promise<T> {
  for (let versuch = 1; versuch < VERSUCHE; versuch++) {
    try {
      return await laden()
    } catch {
      await pause()
    }
  }
  return laden()
}

/** A moment, or as long as the browser is offline. */
const pause = () =>
  new Promise<unknown>((weiter) => {
    if (navigator.onLine) setTimeout(weiter, PAUSE_MS)
    else window.addEventListener('online', weiter, { once: true })
  })

export function fensterFaerben(grund: string, hell: boolean): void {
  document.body.style.background = grund
  // The browser draws its scroll bars to match.
  document.documentElement.style.colorScheme = hell ? 'light' : 'dark'
}

/** Tells when another window of this browser has changed or removed a stored setting, until the answer is called. */
export function anderswoGeaendert(schluessel: string, melden: () => void): () => void {
  const hoeren = ({ key }: StorageEvent) => {
    // Without a key the whole store was emptied.
    if (key === schluessel || key === null) melden()
  }
  window.addEventListener('storage', hoeren)
  return () => window.removeEventListener('storage', hoeren)
}
