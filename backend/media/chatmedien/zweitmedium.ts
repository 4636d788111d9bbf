import type { NurLesbar } from '../../lager/beobachten'
import type { Ruf } from '../../umgebung'
import { zweitdatei } from '../zweitdatei'
import type { Angenommen } from './annehmen'
import type { GespeichertesMedium } from './typen'

/** What a photo or video shares with all that was made of it. */
export const quelleVon = ({
  quelle,
  dateien,
}: NurLesbar<Pick<GespeichertesMedium, 'quelle' | 'dateien'>>): string | undefined =>
  quelle ?? dateien.unscharf

/** A photo or video for one more chat, with files of its own: each goes at its own time. */
export function zweitmedium(c: Ruf, medium: Angenommen['medium']): Angenommen['medium'] {
  const { art, width, height, dauer, live, overlay, befund, film, dateien } = medium
  const eigene = Object.entries(dateien).map(([welche, name]) => [welche, zweitdatei(c, name)])
  return {
    ...{ art, width, height, dauer, live, overlay, befund },
    ...(film && { film }),
    quelle: quelleVon(medium),
    dateien: Object.fromEntries(eigene),
  }
}
