import { Fragment, type ReactNode } from 'react'

/**
 * Stands in for what would hand down to each text which way its language runs: browsers see that by its letters, and
 * none of ours runs from right to left.
 */
export const LocaleProvider = __DEV__
  ? // A fragment, which is no layer at all, would complain of what it is given.
    ({ children }: { children: ReactNode }) => children
  : Fragment

const VON_LINKS = { direction: 'ltr', locale: 'de-CH' }

export const useLocaleContext = () => VON_LINKS

export const getLocaleDirection = () => VON_LINKS.direction
