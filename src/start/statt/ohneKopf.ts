import { Fragment } from 'react'

/** Stands in for what the router brings to change a page's title and the like. */
export const HelmetProvider = Fragment
