/** Stands in for a phone's own screens: of them the router only sets flags in a browser. */
export const featureFlags = { experiment: {} }
