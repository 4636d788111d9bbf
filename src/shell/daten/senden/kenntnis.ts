let kopfzeilen: readonly string[] | undefined

/** With each reply the back end may say which headers of the app's own it knows. */
export function kenntnisMerken(gesagt: string | null): void {
  kopfzeilen = gesagt?.split(',') ?? kopfzeilen ?? []
}

/** Another back end may refuse a call for them, and a browser does so in its name. */
export const kennt = (kopfzeile: string): boolean => kopfzeilen?.includes(kopfzeile) === true

/** It has answered in this run, so that we know what it knows. */
export const gehoert = (): boolean => kopfzeilen !== undefined
