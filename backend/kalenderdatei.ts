import { tagNach } from './tage'
import { jetzt } from './uhr'

/** From one moment to another, or from day to day, wherever one is. */
export type Termin = Angaben & ({ start: number; ende: number } | { von: string; bis: string })

interface Angaben {
  /** The same as long as it is the same appointment. */
  id: string
  titel: string
  ort?: string
  text?: string
  /** Where to read more. */
  url?: string
}

const zeit = (ms: number): string => new Date(ms).toISOString().replace(/[-:]|\.\d+/g, '')

const tag = (text: string): string => text.replaceAll('-', '')

const dauer = (wann: { start: number; ende: number } | { von: string; bis: string }): string[] =>
  'von' in wann
    ? // It ends with the beginning of the day after.
      [`DTSTART;VALUE=DATE:${tag(wann.von)}`, `DTEND;VALUE=DATE:${tag(tagNach(wann.bis))}`]
    : [`DTSTART:${zeit(wann.start)}`, `DTEND:${zeit(wann.ende)}`]

const wort = (text: string): string => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n')

/** Calendars read lines of 75 bytes; what is longer goes on in the next, after a blank. */
function gefaltet(zeile: string): string {
  const teile = ['']
  for (const zeichen of zeile) {
    const letzter = teile.at(-1) ?? ''
    if (Buffer.byteLength(letzter + zeichen) > 74) teile.push(zeichen)
    else teile[teile.length - 1] = letzter + zeichen
  }
  return teile.join('\r\n ')
}

/** Appointments as every calendar reads them (iCalendar, RFC 5545). */
export function kalenderdatei(name: string, termine: readonly Termin[]): string {
  const zeilen = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//VELUN//Kalender//DE',
    `X-WR-CALNAME:${wort(name)}`,
    ...termine.flatMap(({ id, titel, ort, text, url, ...wann }) => [
      'BEGIN:VEVENT',
      `UID:${id}@velun`,
      `DTSTAMP:${zeit(jetzt())}`,
      ...dauer(wann),
      `SUMMARY:${wort(titel)}`,
      ...(ort ? [`LOCATION:${wort(ort)}`] : []),
      ...(text ? [`DESCRIPTION:${wort(text)}`] : []),
      ...(url ? [`URL:${url}`] : []),
      'END:VEVENT',
    ]),
    'END:VCALENDAR',
  ]
  return `${zeilen.map(gefaltet).join('\r\n')}\r\n`
}
