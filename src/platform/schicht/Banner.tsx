import type { ReactNode } from 'react'

/** Phones show banners of their own. */
export const Banner = ({ children }: { children: ReactNode }) => children
