export const NATIVER_TREIBER = false
