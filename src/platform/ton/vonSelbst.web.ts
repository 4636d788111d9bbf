/** Browsers play nothing aloud before the first tap on a page. */
export const toentVonSelbst = (): boolean => navigator.userActivation?.hasBeenActive !== false
