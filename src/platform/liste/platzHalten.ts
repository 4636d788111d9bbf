import { type Umgebung, umgebung, verdeckt } from './umgebung'

/** A list in the page that scrolls, and in it its blocks of rows. */
export interface Rolle extends Umgebung {
  /** Goes to a row, so that as much shows above it; without a word of that the row stands at the lower edge. */
  hinrollen: (zeile: HTMLElement, darueber?: number) => void
}

interface Optionen {
  /** Below the last row there is more to come. */
  offen: () => boolean
  gerollt: () => void
}

/** An event by which what is read stays in its place, even if that is the list's end. */
export const HIERBLEIBEN = 'hierbleiben'

/** By these the member goes on by themselves. */
const VON_HAND = ['wheel', 'touchstart', 'keydown']

/** So long a gentle way to a row may take. */
const WEG_MS = 1000

/**
 * Keeps what the member reads in its place, whatever comes, goes or changes its height around it: the list's end, or
 * the first row in the window. Some browsers do the latter by themselves, and better while the wheel still turns.
 */
export function platzHalten(rolle: HTMLElement, inhalt: HTMLElement, { offen, gerollt }: Optionen): Rolle {
  const haeltSelbst = CSS.supports('overflow-anchor', 'auto')
  const bloecke = umgebung(rolle)
  let amEnde = true
  let zuletzt = 0
  let anker: { zeile: Element; oben: number } | undefined
  /** Ends a gentle way at once, where it was to lead. */
  let ankommen: (() => void) | undefined

  /** Where a row stands: in the window or, where the browser doesn't help, in all that scrolls. */
  const hoehe = (zeile: Element) => {
    const { top } = zeile.getBoundingClientRect()
    return haeltSelbst ? top : top - rolle.getBoundingClientRect().top + rolle.scrollTop
  }

  function zurueck() {
    if (!anker?.zeile.isConnected) return
    const versatz = hoehe(anker.zeile) - anker.oben
    if (Math.abs(versatz) < 1) return
    rolle.scrollTop += versatz
    zuletzt += versatz
  }

  function merken() {
    const { scrollTop, scrollHeight, clientHeight } = rolle
    // What has just come below has not been shown yet; only the member leaves the end, upwards.
    amEnde = !offen() && (scrollHeight - clientHeight - scrollTop < 2 || (amEnde && scrollTop > zuletzt - 1))
    zuletzt = scrollTop
    const { top } = rolle.getBoundingClientRect()
    const block = ersteUnter(top, inhalt.children)
    const zeile = block && (ersteUnter(top, block.children) ?? block)
    anker = zeile && { zeile, oben: hoehe(zeile) }
  }

  const masse = new ResizeObserver(() => {
    if (verdeckt(rolle)) return
    if (ankommen) ankommen()
    else if (amEnde) rolle.scrollTop = rolle.scrollHeight
    else zurueck()
    merken()
  })
  masse.observe(rolle)
  masse.observe(inhalt)
  rolle.scrollTop = rolle.scrollHeight

  const rollen = () => {
    // Rows that have come above show here before the observer hears of them, and would pass for the member's way.
    if (!haeltSelbst && !ankommen) zurueck()
    merken()
    gerollt()
  }
  rolle.addEventListener('scroll', rollen, { passive: true })
  const selbst = () => {
    ankommen = undefined
  }
  const bleiben = () => {
    selbst()
    amEnde = false
  }
  rolle.addEventListener(HIERBLEIBEN, bleiben)
  for (const name of VON_HAND) rolle.addEventListener(name, selbst, { passive: true })

  return {
    beobachten: bloecke.beobachten,
    hinrollen(zeile, darueber) {
      const block = darueber === undefined ? 'end' : 'start'
      zeile.style.scrollMargin = `${darueber ?? 0}px 0 ${rolle.clientHeight}px`
      const springen = () => {
        ankommen = undefined
        zeile.scrollIntoView({ block, behavior: 'instant' })
        merken()
      }
      // The eye follows a short way alone.
      if (Math.abs(zeile.getBoundingClientRect().top) > 2 * rolle.clientHeight) return springen()
      ankommen = springen
      zeile.scrollIntoView({ block, behavior: 'smooth' })
      setTimeout(() => {
        if (ankommen === springen) ankommen = undefined
      }, WEG_MS)
    },
    ende() {
      rolle.removeEventListener('scroll', rollen)
      rolle.removeEventListener(HIERBLEIBEN, bleiben)
      for (const name of VON_HAND) rolle.removeEventListener(name, selbst)
      bloecke.ende()
      masse.disconnect()
    },
  }
}

/** The first of these, which stand one below the other, that ends below a height. */
function ersteUnter(hoehe: number, alle: HTMLCollection): Element | undefined {
  let von = 0
  let bis = alle.length
  while (von < bis) {
    const mitte = (von + bis) >> 1
    if ((alle[mitte]?.getBoundingClientRect().bottom ?? 0) <= hoehe) von = mitte + 1
    else bis = mitte
  }
  return alle[von] ?? undefined
}
