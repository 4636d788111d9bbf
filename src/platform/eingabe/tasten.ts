/** A phone has no keys for this. */
export const MIT_TASTEN: boolean = false

export const useTasten = (_an: boolean, _tasten: Record<string, () => void>): void => undefined
