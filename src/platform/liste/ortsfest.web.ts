import type { ScrollViewInstance } from 'react-native'

/**
 * What the member has touched last stays under their finger while something comes or goes above it. By themselves
 * browsers do so only further down the page, and Safari never.
 */
export function ortsfest(raum: ScrollViewInstance | null): () => void {
  const rolle = raum?.getScrollableNode() as unknown as HTMLElement | undefined
  const inhalt = rolle?.firstElementChild
  if (!inhalt) return () => undefined
  let stueck: Element | undefined
  let vorher = 0
  /** How far below the content's beginning it lies, however far that is scrolled. */
  const stelle = () => (stueck?.getBoundingClientRect().top ?? 0) - inhalt.getBoundingClientRect().top
  const beruehrt = ({ target }: Event) => {
    stueck = target as Element
    vorher = stelle()
  }
  const waechst = new ResizeObserver(() => {
    if (!stueck?.isConnected) return
    const jetzt = stelle()
    rolle.scrollTop += jetzt - vorher
    vorher = jetzt
  })
  rolle.style.setProperty('overflow-anchor', 'none')
  rolle.addEventListener('pointerdown', beruehrt, true)
  waechst.observe(inhalt)
  return () => {
    rolle.removeEventListener('pointerdown', beruehrt, true)
    waechst.disconnect()
  }
}
