import type { Serie } from '@/chats/typen'

/** The mark behind a friend's name for the days in a row on which the two have sent each other snaps. */
export function serieText(serie?: Serie | null): string {
  if (serie?.n) return ` 🔥${serie.n}${serie.sanduhr ? ' ⏳' : ''}`
  return serie?.rettbar ? ' 🛟' : ''
}
