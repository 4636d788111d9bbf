/** The first that fits: most browsers also call themselves by the names further down. */
const BROWSER = { Edg: 'Edge', OPR: 'Opera', Firefox: 'Firefox', Chrome: 'Chrome', Safari: 'Safari' }
const SYSTEME = {
  iPhone: 'iPhone',
  iPad: 'iPad',
  Android: 'Android',
  Windows: 'Windows',
  Macintosh: 'Mac',
  Linux: 'Linux',
}

const erster = (namen: Record<string, string>) =>
  Object.entries(namen).find(([zeichen]) => navigator.userAgent.includes(zeichen))?.[1]

/** "Firefox, Windows" */
export const geraetename = (): string => [erster(BROWSER), erster(SYSTEME)].filter(Boolean).join(', ')
