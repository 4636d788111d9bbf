import { jetzt } from './uhr'

const uhrzeit = new Intl.DateTimeFormat('sv', {
  timeZone: 'Europe/Zurich',
  dateStyle: 'short',
  timeStyle: 'medium',
})

/** Of the latest minute: who looks through everybody asks for the same one thousands of times. */
let gefragt = { minute: Number.NaN, tag: '', stunde: 0 }

function minuteUm(zeit: number): typeof gefragt {
  const minute = Math.floor(zeit / 60_000)
  if (gefragt.minute !== minute) {
    const [tag = '', uhr = ''] = uhrzeit.format(minute * 60_000).split(' ')
    gefragt = { minute, tag, stunde: Number(uhr.slice(0, 2)) }
  }
  return gefragt
}

/** The day in Switzerland, "2024-03-05"; one that begins at another hour than midnight is called after its evening. */
export function tagUm(zeit = jetzt(), beginn = 0): string {
  const { tag, stunde } = minuteUm(zeit)
  return stunde < beginn ? tagVor(tag) : tag
}

/** The full hour in Switzerland, from 0 to 23. */
export const stundeUm = (zeit = jetzt()): number => minuteUm(zeit).stunde

/** The time of day in Switzerland, "20:15". */
export const uhrUm = (zeit: number): string => uhrzeit.format(zeit).split(' ')[1]?.slice(0, 5) ?? ''

export const tagVor = (tag: string): string => tagNach(tag, -1)

/** So many days later, or earlier. */
export const tagNach = (tag: string, tage = 1): string =>
  new Date(Date.parse(`${tag}T12:00:00Z`) + tage * 24 * 3600_000).toISOString().slice(0, 10)

/** Rises by one each day in Switzerland: for what takes turns. */
export const tagNummer = (): number => Math.round(Date.parse(`${tagUm()}T12:00:00Z`) / (24 * 3600_000))

/** When a day begins in Switzerland. */
export function tagBeginn(tag: string): number {
  const utc = Date.parse(`${tag}T00:00:00Z`)
  // One or two hours ahead, by the season.
  return utc - (stundeUm(utc - 3600_000) === 0 ? 1 : 2) * 3600_000
}
