/** How far the ring of `public/index.html` reaches beyond what has the keyboard. */
const RING = 4

// A text field shows by its caret where the keyboard is.
document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement) || !target.matches(':focus-visible:not(input, textarea)')) return
  const boxen = umgebung(target)
  // A browser leaves what shows by a finger's breadth at the edge of a row where it is.
  if (boxen.some(rolltSeitwaerts)) target.scrollIntoView({ inline: 'nearest', block: 'nearest' })
  // Within a card or across the page the ring would be cut off, and nobody would see where they are.
  target.toggleAttribute(
    'data-ring-innen',
    boxen.some((box) => schneidet(box, target)),
  )
})

function umgebung({ parentElement }: HTMLElement): HTMLElement[] {
  return parentElement ? [parentElement, ...umgebung(parentElement)] : []
}

const rolltSeitwaerts = (box: HTMLElement) =>
  box.scrollWidth > box.clientWidth && getComputedStyle(box).overflowX === 'auto'

/** Whether it hides the ring on two sides that face each other. */
function schneidet(box: HTMLElement, knopf: HTMLElement): boolean {
  const { overflowX, overflowY } = getComputedStyle(box)
  const aussen = box.getBoundingClientRect()
  const innen = knopf.getBoundingClientRect()
  return (
    (overflowX === 'hidden' && innen.left - RING < aussen.left && innen.right + RING > aussen.right) ||
    (overflowY === 'hidden' && innen.top - RING < aussen.top && innen.bottom + RING > aussen.bottom)
  )
}
