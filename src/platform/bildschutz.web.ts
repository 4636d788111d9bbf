/** No browser lets a page forbid screenshots. */
export const bildschutz = (_an: boolean): void => undefined
