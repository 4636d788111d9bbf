import type { AlleTexte } from './nachladen'

/** A browser gets the screens, and what they say, as they are needed. */
export const NACH_UND_NACH = true

interface Lader {
  (wege: string[]): Promise<void>
  /** What is there already is drawn at once, without a pause to wait for it. */
  isReady: (wege: string[]) => boolean
}

/** The scripts of the first screens, and the texts themselves, by their language. All others need all texts. */
const OHNE_TEXTE = /\/(start|[a-z]{2})-[^/]*$/

const FINGER_MS = 3000
const PAUSE_MS = 2000
const LAENGSTE_PAUSE_MS = 10_000

let voraus = false

/**
 * A screen's code comes with its first visit. React remembers a failure for good, so what doesn't come at once is asked
 * for until it does: nothing on the screen, and nothing being typed there, ends with the line.
 */
export function geduldigNachladen(texte: AlleTexte): void {
  const ort = globalThis as unknown as { __loadBundleAsync: Lader }
  const laden = ort.__loadBundleAsync
  // In development the bundler's own messages come this way, and must show at once.
  if (__DEV__) return void texte.laden()
  const ohneTexte = (wege: string[]) => wege.every((weg) => OHNE_TEXTE.test(weg))
  const mitTexten = async (wege: string[]) => {
    const nachsehen = voraus ? undefined : () => neuereHolen(wege)
    await Promise.all([mitGeduld(() => laden(wege), nachsehen), ohneTexte(wege) || texte.laden()])
  }
  ort.__loadBundleAsync = Object.assign(mitTexten, {
    isReady: (wege: string[]) => laden.isReady(wege) && (ohneTexte(wege) || texte.da()),
  })
}

/** For what nobody waits for yet: the page is never loaded anew for it. */
export function imVoraus<T>(holen: () => Promise<T>): Promise<T> {
  voraus = true
  try {
    return holen()
  } finally {
    voraus = false
  }
}

/** Comes when the page has nothing to do. Safari can't tell. */
export const ruhe = (): Promise<unknown> => frei(0)

/** Comes when the page has nothing to do for some frames: nobody scrolls. It waits no longer than a way of the finger. */
export const langeRuhe = (): Promise<unknown> => frei(30, Date.now() + FINGER_MS)

const frei = (ms: number, bis = 0): Promise<unknown> =>
  new Promise<void>((weiter) => {
    const fragen = () =>
      requestIdleCallback((frist) => (frist.timeRemaining() < ms && Date.now() < bis ? fragen() : weiter()))
    if ('requestIdleCallback' in window) fragen()
    else setTimeout(weiter, PAUSE_MS)
  })

/** Tries until it succeeds; `gescheitert` may look for the reason. */
export async function mitGeduld<T>(laden: () => Promise<T>, gescheitert?: () => Promise<void>): Promise<T> {
  for (let pause = PAUSE_MS; ; pause = Math.min(2 * pause, LAENGSTE_PAUSE_MS)) {
    try {
      return await laden()
    } catch {
      await gescheitert?.().catch(() => undefined)
      await warten(pause)
    }
  }
}

/** So long, or as long as the browser is offline. */
const warten = (ms: number) =>
  new Promise<unknown>((weiter) => {
    if (navigator.onLine) setTimeout(weiter, ms)
    else window.addEventListener('online', weiter, { once: true })
  })

const EINTRITT = /\/eintritt-\w+\.js/
const GEHOLT = 'velun_geholt'

/** Where the server has these scripts no more, but a newer app, the page begins anew with that: once for each. */
async function neuereHolen(wege: string[]): Promise<void> {
  const antworten = await Promise.all(wege.map((weg) => fetch(weg, { method: 'HEAD' })))
  // Some servers answer with a page in place of what they lack.
  if (antworten.every(({ headers }) => headers.get('Content-Type')?.includes('javascript'))) return
  const seite = await (await fetch('/', { cache: 'no-store' })).text()
  const neuer = EINTRITT.exec(seite)?.[0]
  if (!neuer || document.querySelector(`script[src$="${neuer}"]`)) return
  if (sessionStorage.getItem(GEHOLT) === neuer) return
  sessionStorage.setItem(GEHOLT, neuer)
  window.location.reload()
}
