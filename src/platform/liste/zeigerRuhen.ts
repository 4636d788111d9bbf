/** After its last turn a wheel may still go on. */
const RAD_MS = 100

/**
 * While the wheel turns, rows pass under a mouse that rests: the browser would look each time for what lies there, and
 * each row would be drawn anew as it comes and goes. Until the answer is called.
 */
export function zeigerRuhen(rolle: HTMLElement): () => void {
  const inhalt = rolle.firstElementChild as HTMLElement
  let uhr: ReturnType<typeof setTimeout> | undefined
  const wieder = () => {
    inhalt.style.pointerEvents = ''
  }
  const drehen = ({ deltaY }: WheelEvent) => {
    if (!deltaY) return
    clearTimeout(uhr)
    inhalt.style.pointerEvents = 'none'
    uhr = setTimeout(wieder, RAD_MS)
  }
  rolle.addEventListener('wheel', drehen, { passive: true })
  return () => {
    clearTimeout(uhr)
    wieder()
    rolle.removeEventListener('wheel', drehen)
  }
}
