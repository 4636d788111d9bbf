/** In a browser the mouse's right button and the keyboard's menu key do what a long press does. */
export const langdruck = (_name: string, aktion: () => void): object => ({
  onLongPress: aktion,
  onContextMenu(ereignis: Event) {
    // A finger that rests long brings the menu too, which is then prevented already.
    if (ereignis.defaultPrevented) return
    ereignis.preventDefault()
    aktion()
  },
})
