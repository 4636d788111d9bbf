/** A browser opens an invitation's link itself. */
export const INSTALLIERT: boolean = false

export const referrer = async (): Promise<string> => ''

/** A phone that the store has the app for. */
export const INSTALLIERBAR: boolean = /Android/.test(navigator.userAgent)
