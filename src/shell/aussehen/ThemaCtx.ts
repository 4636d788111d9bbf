import { createContext } from 'react'
import type { Thema } from '../thema'

interface ThemaWahl {
  thema: Thema
  setzen: (thema: Thema) => void
  /** The light palette is in force. */
  hell: boolean
  /** The member's own accent colour, if any. */
  akzent: string
}

export const ThemaCtx = createContext<ThemaWahl>({
  thema: 'dunkel',
  setzen: () => undefined,
  hell: false,
  akzent: '',
})
