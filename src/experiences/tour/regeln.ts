import { kmText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import type { Tourweg } from '../typen'

const ZEICHEN: Partial<Record<string, string>> = { strasse: '🏍', velo: '🚲', wandern: '🥾' }

/** "🥾 12.4 km · ⏱ 2 h 05 · ↗ 400 m Aufstieg", as far as it is known; nothing without any figure. */
export function wegText({ modus, km, dauer_min: min, aufstieg_m: m }: Tourweg): string {
  if (!km && !min && !m) return ''
  const teile = [
    [modus && ZEICHEN[modus], km ? kmText(km) : ''].filter(Boolean).join(' '),
    min ? `⏱ ${Math.floor(min / 60)} h ${String(min % 60).padStart(2, '0')}` : '',
    m ? `↗ ${t('tk.aufstieg', '{m} m Aufstieg', { m })}` : '',
  ]
  return teile.filter(Boolean).join(' · ')
}
