/** Phones press with fingers: nothing to add. */
export const leertaste = (_onPress?: () => void): object => ({})
