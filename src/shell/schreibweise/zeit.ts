import { locale, sprache, t } from '../texte'

const ZEIT = /^(\d{4}-\d\d-\d\d)[T ](\d\d:\d\d(?::\d\d(?:\.\d{1,3})?)?)\d*(Z|[+-]\d\d:\d\d)?$/i

/** The moment that a time text of the back end names: UTC, unless the text says otherwise. */
export function alsDatum(text: string | null | undefined): Date | null {
  const [, tag, uhr, zone = 'Z'] = text?.match(ZEIT) ?? []
  const datum = new Date(`${tag}T${uhr}${zone.toUpperCase()}`)
  return Number.isNaN(datum.getTime()) ? null : datum
}

// Kept, as a phone takes far longer to make one than to use it.
const formate = new Map<string, Intl.DateTimeFormat>()

function formatFuer(felder: Intl.DateTimeFormatOptions): Intl.DateTimeFormat {
  const name = locale() + JSON.stringify(felder)
  const format = formate.get(name) ?? new Intl.DateTimeFormat(locale(), { ...felder, timeZone: 'UTC' })
  formate.set(name, format)
  return format
}

const zweistellig = (zahl: number): string => String(zahl).padStart(2, '0')

/** These fields of a moment, as the interface language writes them; empty without a moment. */
export function geschrieben(text: string | null | undefined, felder: Intl.DateTimeFormatOptions): string {
  const datum = alsDatum(text)
  if (!datum) return ''
  // The device's own time, written as if it were UTC: a kept format would miss a journey to another zone.
  return formatFuer(felder).format(datum.getTime() - datum.getTimezoneOffset() * 60_000)
}

/** These fields of a day such as "2024-03-05", which is the same everywhere. */
export const amTag = (tag: string, felder: Intl.DateTimeFormatOptions): string =>
  formatFuer(felder).format(Date.parse(tag.slice(0, 10)))

/** The day that a record names, "2024-03-05" or a moment on it: "05.03.2024", and "05/03/2024" in English. */
export const datumText = (tag = ''): string =>
  Number.isNaN(Date.parse(tag.slice(0, 10)))
    ? ''
    : amTag(tag, { day: '2-digit', month: '2-digit', year: 'numeric' })

// What lists show is put together by hand: to make its first format takes a browser longer than to draw a list.

/** "14:05" */
export function uhr(text?: string | null): string {
  if (sprache === 'hi') return geschrieben(text, { hour: '2-digit', minute: '2-digit' })
  const datum = alsDatum(text)
  return datum ? `${zweistellig(datum.getHours())}:${zweistellig(datum.getMinutes())}` : ''
}

/** "Mo., 05.03. 14:05" */
export const wann = (text?: string | null): string =>
  `${geschrieben(text, { weekday: 'short', day: '2-digit', month: '2-digit' })} ${uhr(text)}`.trim()

/** The day on this device's calendar: "2024-03-05". */
export function tag(zeit?: string | Date | null): string {
  const datum = zeit instanceof Date ? zeit : alsDatum(zeit)
  if (!datum) return ''
  return `${datum.getFullYear()}-${zweistellig(datum.getMonth() + 1)}-${zweistellig(datum.getDate())}`
}

/** Which of the two last days a moment lies on, if either. */
export function letzterTag(datum: Date): 'heute' | 'gestern' | undefined {
  const jetzt = new Date()
  if (tag(datum) === tag(jetzt)) return 'heute'
  // At noon: no change of clocks moves that into another day.
  const gestern = new Date(jetzt.getFullYear(), jetzt.getMonth(), jetzt.getDate() - 1, 12)
  return tag(datum) === tag(gestern) ? 'gestern' : undefined
}

/** A day as a heading: "Heute", "Gestern", "5. März", "5. März 2023". */
export function tagText(text?: string | null): string {
  const datum = alsDatum(text)
  if (!datum) return ''
  const letzter = letzterTag(datum)
  if (letzter === 'heute') return t('chat.heute', 'Heute')
  if (letzter === 'gestern') return t('chat.gestern', 'Gestern')
  const jahr = datum.getFullYear() === new Date().getFullYear() ? undefined : 'numeric'
  return geschrieben(text, { day: 'numeric', month: 'long', year: jahr })
}

/** "Mo" */
export function wochentag(text?: string | null): string {
  const tage = t('zeit.wochentage', 'So Mo Di Mi Do Fr Sa').split(' ')
  return tage[alsDatum(text)?.getDay() ?? 7] ?? ''
}

/** For lists: the time of day today, else the date. */
export function kurz(text?: string | null): string {
  const datum = alsDatum(text)
  if (!datum || tag(datum) === tag(new Date())) return uhr(text)
  const [am, im] = [datum.getDate(), datum.getMonth() + 1].map(zweistellig)
  return t('zeit.tag_monat', '{tag}.{monat}.', { tag: am ?? '', monat: im ?? '' })
}

/** How long ago: "gerade eben", "vor 5 Min.", "vor 48 Std." */
export function vor(text?: string | null): string {
  const datum = alsDatum(text)
  if (!datum) return ''
  const minuten = Math.round((Date.now() - datum.getTime()) / 60_000)
  if (minuten < 1) return t('ew.gerade', 'gerade eben')
  if (minuten < 60) return t('ew.vor_min', 'vor {n} Min.', { n: minuten })
  return t('ew.vor_std', 'vor {n} Std.', { n: Math.round(minuten / 60) })
}

/** How long a recording runs: "1:05" */
export function laufzeit(dauer: number): string {
  const sekunden = Math.round(dauer)
  return `${Math.floor(sekunden / 60)}:${String(sekunden % 60).padStart(2, '0')}`
}
