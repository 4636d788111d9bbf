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

/** "Firefox, Windows", from what a browser says of itself. */
export function browsername(kennung: string): string {
  const erster = (namen: Record<string, string>) =>
    Object.entries(namen).find(([zeichen]) => kennung.includes(zeichen))?.[1]
  return [erster(BROWSER), erster(SYSTEME)].filter(Boolean).join(', ')
}
