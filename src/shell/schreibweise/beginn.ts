import { t } from '../texte'
import { wann } from './zeit'

/** When something that members do together begins, and of a trip how long it takes: "Di., 05.01. 18:00 · 3 Tage". */
export const beginn = ({ start, tage = 1 }: { start: string; tage?: number }): string =>
  tage > 1 ? `${wann(start)} · ${t('ui.e_tage', '{n} Tage', { n: tage })}` : wann(start)
