/** A browser opens an invitation's link itself. */
export const INSTALLIERT: boolean = false

export const referrer = async (): Promise<string> => ''
