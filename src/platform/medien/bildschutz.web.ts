/** Nobody hears of a screenshot made here. */
export const MELDET_SCREENSHOTS = false

/** No browser lets a page forbid screenshots. */
export const bildschutz = (_an: boolean): void => undefined

/** Nor does one tell of them. */
export const beiScreenshot = (_melden: () => void) => (): void => undefined
