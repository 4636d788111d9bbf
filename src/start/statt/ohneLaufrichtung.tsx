import { Fragment, type ReactNode } from 'react'

/**
 * Stands in for what would hand down to each text which way its language runs: browsers see that by its letters, and
 * none of ours runs from right to left.
 */
const Durchreichen = ({ children }: { children: ReactNode }) => children

// A fragment is no layer at all, but in development it complains of what it is given.
export const LocaleProvider = __DEV__ ? Durchreichen : Fragment

const VON_LINKS = { direction: 'ltr', locale: 'de-CH' }

export const useLocaleContext = () => VON_LINKS

export const getLocaleDirection = () => VON_LINKS.direction
