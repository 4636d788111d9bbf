import type { ReactNode } from 'react'

/** What far below in a screen need not load before the member scrolls there. A phone has its code, and draws it at once. */
export const ErstInSicht = ({ children }: { children: ReactNode }): ReactNode => children
