import { createContext } from 'react'
import type { Thema } from './thema'

interface ThemaWahl {
  thema: Thema
  setzen: (thema: Thema) => void
  /** The light palette is in force. */
  hell: boolean
}

export const ThemaCtx = createContext<ThemaWahl>({ thema: 'dunkel', setzen: () => undefined, hell: false })
