import { createContext } from 'react'

/** Whether the screen around is the one that the member sees; undefined for what belongs to none. */
export const SchirmVorn = createContext<boolean | undefined>(undefined)
