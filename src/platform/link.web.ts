import type { MouseEvent } from 'react'

/** A link as browsers know it, to be copied too. The other site learns nothing of where it stood. */
export const linkImText = (ziel: string): object => ({
  href: ziel,
  hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' },
  // It is none on the message around.
  onClick: (klick: MouseEvent) => klick.stopPropagation(),
  // The mouse's right button asks for the browser's menu, a resting finger for the message around.
  onContextMenu(ereignis: MouseEvent<HTMLElement, PointerEvent>) {
    if (ereignis.nativeEvent.pointerType !== 'touch') ereignis.stopPropagation()
  },
})

export const knopfImText: object = { role: 'button' }
