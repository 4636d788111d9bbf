import { zeigerRuhen } from './zeigerRuhen'

/** Who is near the window of a list that scrolls. */
export interface Umgebung {
  /** Tells whether a block of rows is near, and each time that changes, until the answer is called. */
  beobachten: (block: HTMLElement, melden: (nah: boolean) => void) => () => void
  ende: () => void
}

/** So far around the window rows are drawn: some screens, as a finger is quicker than a slow phone. */
export const NAH = '200% 0px'

export function umgebung(rolle: HTMLElement): Umgebung {
  const zeigerFrei = zeigerRuhen(rolle)
  const bloecke = new Map<Element, (nah: boolean) => void>()
  /** Blocks that have come near or gone far, and don't show it yet. */
  const offene = new Map<Element, boolean>()

  const waechter = new IntersectionObserver(
    (alle) => {
      if (!offene.size) requestAnimationFrame(abarbeiten)
      for (const { isIntersecting, target } of alle) offene.set(target, isIntersecting)
    },
    { root: rolle, rootMargin: NAH },
  )

  /** One block a frame, the nearest first: a quick way through the list brings hundreds. */
  function abarbeiten() {
    const naechster = naechsterVon(offene, rolle.getBoundingClientRect().top + rolle.clientHeight / 2)
    if (!naechster) return
    const nah = offene.get(naechster) === true
    offene.delete(naechster)
    bloecke.get(naechster)?.(nah)
    if (offene.size) requestAnimationFrame(abarbeiten)
  }

  return {
    beobachten(block, melden) {
      bloecke.set(block, melden)
      waechter.observe(block)
      return () => {
        bloecke.delete(block)
        offene.delete(block)
        waechter.unobserve(block)
      }
    },
    ende() {
      zeigerFrei()
      waechter.disconnect()
      offene.clear()
    },
  }
}

/** Of those that have come near the one that is nearest; else one that has gone. */
function naechsterVon(bloecke: Map<Element, boolean>, mitte: number): Element | undefined {
  let naechster: Element | undefined
  let bisher = Number.POSITIVE_INFINITY
  for (const [block, nah] of bloecke) {
    const fern = nah ? Math.abs(block.getBoundingClientRect().top - mitte) : Number.MAX_VALUE
    if (fern < bisher) [naechster, bisher] = [block, fern]
  }
  return naechster
}
