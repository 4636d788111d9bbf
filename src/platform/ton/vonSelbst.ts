/** Whether something may sound that nobody has tapped. */
export const toentVonSelbst = (): boolean => true
