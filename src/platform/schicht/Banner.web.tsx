import { type ReactNode, useLayoutEffect, useState } from 'react'
import { createPortal } from 'react-dom'
import { BANNER } from './ebene.web'

/** Above every sheet, which goes on below: the banner can be answered, and takes nothing from what is being written. */
export function Banner({ children }: { children: ReactNode }) {
  const [huelle] = useState(() => document.createElement('div'))

  useLayoutEffect(() => {
    Object.assign(huelle.style, { position: 'fixed', inset: '0 0 auto', zIndex: BANNER })
    document.body.append(huelle)
    // An open sheet would fetch the focus back from here.
    const behalten = (ereignis: FocusEvent) => {
      if (huelle.contains(ereignis.target as Node)) ereignis.stopImmediatePropagation()
    }
    window.addEventListener('focus', behalten, true)
    return () => {
      window.removeEventListener('focus', behalten, true)
      huelle.remove()
    }
  }, [huelle])

  return createPortal(children, huelle)
}
