/** A list in the page that scrolls, and in it its blocks of rows. */
export interface Rolle {
  /** Tells each time whether a block is near the window, until the answer is called. */
  beobachten: (block: HTMLElement, melden: (nah: boolean) => void) => () => void
  /** Goes to a row, so that as much shows above it; without a word of that the row stands at the lower edge. */
  hinrollen: (zeile: HTMLElement, darueber?: number) => void
  ende: () => void
}

interface Optionen {
  /** Below the last row there is more to come. */
  offen: () => boolean
  gerollt: () => void
}

/** So long a gentle way to a row may take. */
const WEG_MS = 1000

/** So far around the window rows are drawn: some screens, as a finger is quicker than a slow phone. */
const NAH = '200% 0px'

/**
 * Keeps what the member reads in its place, whatever comes, goes or changes its height below it. Above nothing need
 * be done: the page counts the way from the list's end. Not every browser would do this by itself.
 */
export function platzHalten(rolle: HTMLElement, inhalt: HTMLElement, { offen, gerollt }: Optionen): Rolle {
  const bloecke = new Map<Element, (nah: boolean) => void>()
  let anker: { zeile: Element; oben: number } | undefined
  /** Ends a gentle way at once, where it was to lead. */
  let ankommen: (() => void) | undefined

  const waechter = new IntersectionObserver(
    (alle) => {
      for (const { isIntersecting, target } of alle) bloecke.get(target)?.(isIntersecting)
    },
    { root: rolle, rootMargin: NAH },
  )

  function merken() {
    anker = undefined
    // At the end the list stays there, with what comes.
    if (rolle.scrollTop > -1 && !offen()) return
    const unten = rolle.getBoundingClientRect().bottom
    const block = letztesUeber(unten, inhalt.children)
    if (block) halten(letztesUeber(unten, block.children) ?? block)
  }

  function hinrollen(zeile: HTMLElement, darueber?: number) {
    const block = darueber === undefined ? 'end' : 'start'
    zeile.style.scrollMargin = `${darueber ?? 0}px 0 ${rolle.clientHeight}px`
    const springen = () => {
      ankommen = undefined
      zeile.scrollIntoView({ block, behavior: 'instant' })
      halten(zeile)
    }
    // The eye follows a short way alone.
    if (Math.abs(zeile.getBoundingClientRect().top) > 2 * rolle.clientHeight) return springen()
    ankommen = springen
    zeile.scrollIntoView({ block, behavior: 'smooth' })
    setTimeout(() => {
      if (ankommen === springen) ankommen = undefined
    }, WEG_MS)
  }

  function halten(zeile: Element) {
    anker = { zeile, oben: zeile.getBoundingClientRect().top }
  }

  const masse = new ResizeObserver((alle) => {
    if (ankommen) ankommen()
    // Less or more room for the list itself moves its rows along.
    else if (anker?.zeile.isConnected && !alle.some(({ target }) => target === rolle)) {
      const versatz = anker.zeile.getBoundingClientRect().top - anker.oben
      if (Math.abs(versatz) >= 1) rolle.scrollTop += versatz
    }
    merken()
  })
  masse.observe(rolle)
  masse.observe(inhalt)

  const rollen = () => {
    merken()
    gerollt()
  }
  rolle.addEventListener('scroll', rollen, { passive: true })

  return {
    beobachten(block, melden) {
      bloecke.set(block, melden)
      waechter.observe(block)
      return () => {
        bloecke.delete(block)
        waechter.unobserve(block)
      }
    },
    hinrollen,
    ende() {
      rolle.removeEventListener('scroll', rollen)
      waechter.disconnect()
      masse.disconnect()
    },
  }
}

/** The last of these, which stand one below the other, that begins above a height. */
function letztesUeber(hoehe: number, alle: HTMLCollection): Element | undefined {
  let von = 0
  let bis = alle.length
  while (von < bis) {
    const mitte = (von + bis) >> 1
    if ((alle[mitte]?.getBoundingClientRect().top ?? 0) < hoehe) von = mitte + 1
    else bis = mitte
  }
  return alle[von - 1]
}
