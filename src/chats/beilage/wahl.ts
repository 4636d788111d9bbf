import { DATEIEN_WAEHLBAR } from '@/platform/datei/dateiWaehlen'
import { t } from '@/shell/texte'
import type { Funktion } from '@/shell/typen'

export type Seite = 'menue' | 'ort' | 'live' | 'erlebnis' | 'umfrage' | 'kontakt'

export type Beilagenwahl = Exclude<Seite, 'menue'> | 'timer' | 'dokument'

interface Was {
  art: Beilagenwahl
  symbol: string
  text: () => string
  funktion?: Funktion
}

const ALLE: readonly Was[] = [
  { art: 'ort', symbol: '📍', text: () => t('cb.ort', 'Standort') },
  {
    art: 'live',
    symbol: '🛰',
    text: () => t('cb.live', 'Live-Standort'),
    funktion: 'chat_live_standort',
  },
  { art: 'erlebnis', symbol: '📅', text: () => t('cb.erlebnis', 'Erlebnis'), funktion: 'erlebnisse' },
  { art: 'umfrage', symbol: '📊', text: () => t('cb.umfrage', 'Umfrage') },
  { art: 'kontakt', symbol: '👤', text: () => t('cb.kontakt', 'Kontakt') },
  { art: 'timer', symbol: '⏱', text: () => t('cb.timer', 'Selbstlöschend') },
  ...(DATEIEN_WAEHLBAR
    ? [{ art: 'dokument', symbol: '📄', text: () => t('cb.dokument', 'Dokument') } as const]
    : []),
]

/** What this chat takes beside words and pictures, of what is switched on. */
export const wahlen = (an: (funktion: Funktion) => boolean, nur?: readonly Beilagenwahl[]): readonly Was[] =>
  ALLE.filter(({ art, funktion }) => (!funktion || an(funktion)) && (!nur || nur.includes(art)))

export function seitentitel(seite: Seite): string {
  switch (seite) {
    case 'menue':
      return t('cb.mehr', 'Mehr senden')
    case 'ort':
      return `📍 ${t('cb.ort_titel', 'Standort senden')}`
    case 'live':
      return `🛰 ${t('cb.live_titel', 'Live-Standort teilen')}`
    case 'erlebnis':
      return `📅 ${t('cb.erlebnis_titel', 'Erlebnis teilen')}`
    case 'umfrage':
      return `📊 ${t('cb.umfrage_titel', 'Umfrage starten')}`
    case 'kontakt':
      return `👤 ${t('cb.kontakt_titel', 'Kontakt teilen')}`
  }
}
