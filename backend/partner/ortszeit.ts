const TAG_MS = 24 * 3600_000

const uhren = new Map<string, Intl.DateTimeFormat>()

/** What clocks in this zone show, "2024-03-05 19:00:00". */
export function wanduhr(zeit: number, zone: string): string {
  const uhr =
    uhren.get(zone) ??
    new Intl.DateTimeFormat('sv', { timeZone: zone, dateStyle: 'short', timeStyle: 'medium' })
  uhren.set(zone, uhr)
  return uhr.format(zeit)
}

export const ortstag = (zeit: number, zone: string): string => wanduhr(zeit, zone).slice(0, 10)

/** How far the zone's clocks are ahead of UTC, in whole seconds. */
const versatz = (zeit: number, zone: string): number =>
  Date.parse(`${wanduhr(zeit, zone).replace(' ', 'T')}Z`) - Math.floor(zeit / 1000) * 1000

/**
 * The moment at which clocks there show this day and time: the first of the two in autumn, none in the hour that spring
 * leaves out.
 */
export function zeitpunkt(tag: string, uhr: string, zone: string): number | undefined {
  const alsUtc = Date.parse(`${tag}T${uhr}:00Z`)
  // A change of clocks lies between these two, if there is one near.
  return [alsUtc - TAG_MS, alsUtc + TAG_MS]
    .map((nahe) => alsUtc - versatz(nahe, zone))
    .find((zeit) => zeit + versatz(zeit, zone) === alsUtc)
}

/** So many days later on the calendar. */
export const tagNach = (tag: string, tage: number): string =>
  new Date(Date.parse(`${tag}T12:00:00Z`) + tage * TAG_MS).toISOString().slice(0, 10)

export const wochentag = (tag: string): number => new Date(`${tag}T12:00:00Z`).getUTCDay()
