import { eigenesBild } from './eigenesBild'
import { zeigerRuhen } from './zeigerRuhen'

/** Who is near the window of a list that scrolls. */
export interface Umgebung {
  /** Tells whether a block of rows is near, and each time that changes, until the answer is called. */
  beobachten: (block: HTMLElement, melden: (nah: boolean) => void) => () => void
  ende: () => void
}

/** So far around the window rows are drawn: some screens, as a finger is quicker than a slow phone. */
export const NAH = '200% 0px'

/** Each block that goes has the page laid out and painted anew: they go by so many, or when nobody scrolls. */
const MITEINANDER = 4
const RUHE_MS = 500

/** Under another screen a list has no size, and all of it is far: it stays as it is for the way back. */
export const verdeckt = (rolle: HTMLElement): boolean => rolle.clientHeight === 0

export function umgebung(rolle: HTMLElement): Umgebung {
  const zeigerFrei = zeigerRuhen(rolle)
  const bloecke = new Map<Element, (nah: boolean) => void>()
  /** Blocks that have come near or gone far, and don't show it yet. */
  const nahe = new Set<Element>()
  const ferne = new Set<Element>()
  let uhr: ReturnType<typeof setTimeout> | undefined

  const waechter = new IntersectionObserver(
    (alle) => {
      if (verdeckt(rolle)) return
      const unterwegs = nahe.size > 0
      for (const { isIntersecting, target } of alle) {
        const [hierher, weg] = isIntersecting ? [nahe, ferne] : [ferne, nahe]
        hierher.add(target)
        weg.delete(target)
      }
      if (nahe.size && !unterwegs) eigenesBild(kommen)
      clearTimeout(uhr)
      if (ferne.size) uhr = setTimeout(eigenesBild, ferne.size < MITEINANDER ? RUHE_MS : 0, gehen)
    },
    { root: rolle, rootMargin: NAH },
  )

  /** One block a frame, the nearest first: a quick way through the list brings hundreds. */
  function kommen() {
    const naechster = naechsterVon(nahe, rolle.getBoundingClientRect().top + rolle.clientHeight / 2)
    if (!naechster) return
    nahe.delete(naechster)
    bloecke.get(naechster)?.(true)
    if (nahe.size) eigenesBild(kommen)
  }

  function gehen() {
    if (verdeckt(rolle)) return
    for (const block of ferne) bloecke.get(block)?.(false)
    ferne.clear()
  }

  return {
    beobachten(block, melden) {
      bloecke.set(block, melden)
      waechter.observe(block)
      return () => {
        bloecke.delete(block)
        nahe.delete(block)
        ferne.delete(block)
        waechter.unobserve(block)
      }
    },
    ende() {
      zeigerFrei()
      waechter.disconnect()
      clearTimeout(uhr)
      nahe.clear()
      ferne.clear()
    },
  }
}

function naechsterVon(bloecke: Set<Element>, mitte: number): Element | undefined {
  let naechster: Element | undefined
  let bisher = Number.POSITIVE_INFINITY
  for (const block of bloecke) {
    const fern = Math.abs(block.getBoundingClientRect().top - mitte)
    if (fern < bisher) [naechster, bisher] = [block, fern]
  }
  return naechster
}
