import { neueId } from '../../kennung'
import type { Anfrage } from '../../umgebung'
import type { Angenommen } from './annehmen'

/** A photo or video for one more chat, with files of its own: each goes at its own time. */
export function zweitmedium(c: Anfrage, medium: Angenommen['medium']): Angenommen['medium'] {
  const { art, width, height, dauer, live, overlay, befund, dateien } = medium
  const eigene = Object.entries(dateien).map(([welche, name]) => {
    const neu = neueId()
    c.get('lager').dateien.verdoppeln(name, neu)
    return [welche, neu]
  })
  return { art, width, height, dauer, live, overlay, befund, dateien: Object.fromEntries(eigene) }
}
