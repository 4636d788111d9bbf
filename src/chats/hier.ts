import { createContext, useContext } from 'react'
import type { NachrichtId } from './typen'

/** The talk around a message, for what its bubble holds. */
export interface Hier {
  /** Where only two talk, the other's name. */
  anderer?: string
  /** The member can't write here, for now or for good. */
  gesperrt?: boolean
  /** Shows a failure; the empty text takes the last one away. */
  melden: (fehler: string) => void
  /** Shows that something went well. */
  danken: (dank: string) => void
  /** Something in the talk has changed on the back end: loads it. */
  auffrischen: () => void
  hinScrollen: (id: NachrichtId) => void
  /** Missing where nobody can be called. */
  anrufen?: (video: boolean) => void
  /** Missing where nobody takes a snap. */
  snapAntworten?: () => void
}

export const HierCtx = createContext<Hier>({
  melden: () => undefined,
  danken: () => undefined,
  auffrischen: () => undefined,
  hinScrollen: () => undefined,
})

export const useHier = () => useContext(HierCtx)
