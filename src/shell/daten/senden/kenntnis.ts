let kopfzeilen: readonly string[] = []

/** With each reply the back end may say which headers of the app's own it knows. */
export function kenntnisMerken(gesagt: string | null): void {
  if (gesagt) kopfzeilen = gesagt.split(',')
}

/** Another back end may refuse a call for them, and a browser does so in its name. */
export const kennt = (kopfzeile: string): boolean => kopfzeilen.includes(kopfzeile)
