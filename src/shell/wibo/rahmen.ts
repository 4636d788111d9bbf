import { createContext } from 'react'
import { hoererkreis } from '../daten/hoererkreis'

/** What a screen with a guide has for its pieces. */
interface Rahmen {
  /** The target that the step is about. */
  aktiv?: string
  /** Room that Pimo takes at the end of what scrolls. */
  platz: number
  /** A target has come, or gone. */
  melden: (id: string, da: boolean) => void
}

export const RahmenCtx = createContext<Rahmen>({ platz: 0, melden: () => undefined })

/** Hears of each move of a page under a guide. */
export const rollkreis = hoererkreis()
