import type { MouseEvent } from 'react'

/** A link of the page's own, so that the member can copy it too. The other site learns nothing of where it stood. */
const link = (ziel: string) => ({
  href: ziel,
  hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' },
  // The mouse's right button asks for the browser's menu, a resting finger for the message around.
  onContextMenu(ereignis: MouseEvent<HTMLElement, PointerEvent>) {
    if (ereignis.nativeEvent.pointerType !== 'touch') ereignis.stopPropagation()
  },
})

/** A click on it is none on the message around. */
export const linkImText = (ziel: string): object => ({
  ...link(ziel),
  onClick: (ereignis: MouseEvent) => ereignis.stopPropagation(),
})

export const linkKarte = (ziel: string): object => link(ziel)

export const knopfImText: object = { role: 'button' }
