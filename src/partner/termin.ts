import type { Erlebnis } from '@/experiences/typen'
import { alsDatum, geschrieben } from '@/shell/schreibweise/zeit'
import type { Slot } from './typen'

const STUNDE_MS = 3600_000

/** The day of a slot by the clock on the business's wall, "2024-03-05". */
export function slotTag({ start_lokal = '', start = '' }: Partial<Slot>): string {
  const [, tag, monat, jahr] = /^(\d\d)\.(\d\d)\.(\d{4})/.exec(start_lokal) ?? []
  return jahr ? `${jahr}-${monat}-${tag}` : start.slice(0, 10)
}

export const slotUhr = ({ start_lokal = '' }: Partial<Slot>): string => start_lokal.slice(11, 16)

/** Whether a slot lies at most half a day before or after an experience. */
export function slotBeimErlebnis(
  { start }: Pick<Slot, 'start'>,
  erlebnis: Pick<Erlebnis, 'start' | 'ende'>,
): boolean {
  // The back end writes an experience's times without a zone.
  const [wann, von, bis] = [start, erlebnis.start, erlebnis.ende].map((zeit) => alsDatum(zeit)?.getTime())
  if (wann === undefined || von === undefined) return false
  return wann >= von - 12 * STUNDE_MS && wann <= (bis ?? von + 3 * STUNDE_MS) + 12 * STUNDE_MS
}

/** Whether what was booked, asked for or proposed lies by an experience; of a day alone noon counts. */
export function terminBeimErlebnis(
  { datum, zeit }: { datum: string; zeit?: string },
  erlebnis: Pick<Erlebnis, 'start' | 'ende'>,
): boolean {
  const wann = new Date(`${datum}T${zeit || '12:00'}:00`)
  return Number.isNaN(wann.getTime()) || slotBeimErlebnis({ start: wann.toISOString() }, erlebnis)
}

/** "Di., 05.03.", of a day on the calendar. */
export const tagKurz = (tag: string): string =>
  geschrieben(mittags(tag), { weekday: 'short', day: '2-digit', month: '2-digit' })

/** Noon on this device, so that no zone moves it into another day. */
const mittags = (tag: string): string => new Date(`${tag}T12:00:00`).toISOString()

/** What was typed as a time, "7:30" or "19.00", as "07:30"; undefined where no clock shows it. */
export function uhrzeit(text: string): string | undefined {
  const [, stunde = '', minute = ''] = /^(\d{1,2})[:.](\d\d)$/.exec(text.trim()) ?? []
  if (!text.trim()) return ''
  return stunde && Number(stunde) < 24 && Number(minute) < 60
    ? `${stunde.padStart(2, '0')}:${minute}`
    : undefined
}
