import type { ChatZeile } from '@/chats/zeile/typen'

const DOPPELT_MS = 240

/**
 * What a tap on a row does. A direct chat opens after a moment, in which a second tap opens it ready to
 * answer; a tap on another row takes its place, so that only one ever opens.
 */
export function tippen(oeffnen: (zeile: ChatZeile, antworten?: boolean) => void) {
  let wartet: { id: string; uhr: ReturnType<typeof setTimeout> } | undefined

  return (zeile: ChatZeile, einfach: boolean) => {
    const zweiter = wartet?.id === zeile.id
    clearTimeout(wartet?.uhr)
    wartet = undefined
    if (einfach || zeile.art !== 'direkt' || zeile.typ === 'anfrage') return oeffnen(zeile)
    if (zweiter) return oeffnen(zeile, true)
    const uhr = setTimeout(() => {
      wartet = undefined
      oeffnen(zeile)
    }, DOPPELT_MS)
    wartet = { id: zeile.id, uhr }
  }
}
