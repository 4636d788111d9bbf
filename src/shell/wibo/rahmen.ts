import { createContext, use, useEffect } from 'react'
import { hoererkreis } from '../daten/hoererkreis'

/** What a screen with a guide has for its pieces. */
interface Rahmen {
  /** The target that the step is about. */
  aktiv?: string
  /** Room that Pimo takes at the end of what scrolls. */
  platz: number
  /** A target has come, and stays until the answer is called. */
  melden: (id: string) => (() => void) | undefined
}

export const RahmenCtx = createContext<Rahmen>({ platz: 0, melden: () => undefined })

/** Makes a piece a target of the guide; whether the step is about it now. */
export function useZiel(id: string): boolean {
  const { aktiv, melden } = use(RahmenCtx)
  useEffect(() => melden(id), [id, melden])
  return aktiv === id
}

/** Hears how far down a page under a guide has moved. */
export const rollkreis = hoererkreis<number>()
