/** Whether other apps may share something into this one while it runs. */
export const KANN_KOMMEN: boolean = true
