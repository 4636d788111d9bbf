/** In a browser the mouse's right button and the keyboard's menu key do what a long press does. */
export const langdruck = (_name: string, aktion: () => void): object => ({
  onLongPress() {
    aktion()
    loslassenOhneKlick()
  },
  onContextMenu(ereignis: Event) {
    // A finger that rests long brings the menu too, which is then prevented already.
    if (ereignis.defaultPrevented) return
    ereignis.preventDefault()
    aktion()
  },
})

/** Letting go would click what has meanwhile come to stand below the finger. */
function loslassenOhneKlick(): void {
  const ende = new AbortController()
  const opt = { capture: true, signal: ende.signal }
  const schlucken = (klick: Event) => {
    klick.preventDefault()
    klick.stopPropagation()
    ende.abort()
  }
  window.addEventListener('click', schlucken, opt)
  // Not every release clicks: the next press or key is a new one.
  for (const neu of ['pointerdown', 'keydown']) window.addEventListener(neu, () => ende.abort(), opt)
}
