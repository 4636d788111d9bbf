import { geschrieben, uhr } from './zeit'

const TAGE = 21

/** In an hour, from the next quarter on. */
export function vorschlag(jetzt = new Date()): Date {
  const start = new Date(jetzt)
  start.setHours(start.getHours() + 1, Math.ceil(start.getMinutes() / 15) * 15, 0, 0)
  return start
}

export const mitternacht = (zeit: Date, spaeter = 0): Date =>
  new Date(zeit.getFullYear(), zeit.getMonth(), zeit.getDate() + spaeter)

/** The days for which something can be planned. */
export const tage = (jetzt = new Date()): Date[] =>
  Array.from({ length: TAGE }, (_, i) => mitternacht(jetzt, i))

/** "07:30" */
export const uhrzeit = (zeit: Date): string => zeit.toTimeString().slice(0, 5)

/** The moment of a day at which it is this late; none where the text is no time. In Switzerland many write 18.30. */
export function startIso(tag: Date, text: string): string | undefined {
  const [, stunde = '', minute = ''] = /^(\d{1,2})[:.](\d\d)$/.exec(text.trim()) ?? []
  if (!stunde || Number(stunde) > 23 || Number(minute) > 59) return undefined
  const start = new Date(tag)
  start.setHours(Number(stunde), Number(minute), 0, 0)
  return start.toISOString()
}

/** "Fr., 5. März, 18:00" */
export const planZeit = (start: string): string =>
  [geschrieben(start, { weekday: 'short', day: 'numeric', month: 'short' }), uhr(start)]
    .filter(Boolean)
    .join(', ')
