/** After its last turn a wheel may still go on. */
const RAD_MS = 100

/**
 * While the wheel turns, rows pass under a mouse that rests: the browser would look each time for what lies there, and
 * each row would be drawn anew as it comes and goes. So a pane lies over them meanwhile. Until the answer is called.
 */
export function zeigerRuhen(rolle: HTMLElement): () => void {
  const scheibe = document.createElement('div')
  Object.assign(scheibe.style, {
    display: 'none',
    position: 'sticky',
    top: '0',
    order: '-1',
    flex: 'none',
    zIndex: '1',
  })
  rolle.append(scheibe)
  let uhr: ReturnType<typeof setTimeout> | undefined
  const weg = () => {
    scheibe.style.display = 'none'
  }
  const drehen = ({ deltaY }: WheelEvent) => {
    if (!deltaY) return
    if (scheibe.style.display) {
      const hoehe = `${rolle.clientHeight}px`
      // It takes no room, and adds none below a short list.
      Object.assign(scheibe.style, { display: '', height: hoehe, marginBottom: `-${hoehe}` })
    }
    clearTimeout(uhr)
    uhr = setTimeout(weg, RAD_MS)
  }
  rolle.addEventListener('wheel', drehen, { passive: true })
  return () => {
    clearTimeout(uhr)
    scheibe.remove()
    rolle.removeEventListener('wheel', drehen)
  }
}
