import { t } from '@/shell/texte'
import type { Medium } from '../typen'
import { snapName, snapStand } from './snapWorte'

interface Kachel {
  text: string
  /** Its sign is filled: there is something to see, or its sender waits. */
  voll: boolean
  /** What a tap does; a snap that is over, and one's own, can't be opened. */
  tippen?: 'oeffnen' | 'nochmal'
}

/** What the talk shows in the place of a snap. The first that applies decides. */
export function kachel(snap: Medium): Kachel {
  const { von_mir, zustand, entfernt, abgelaufen, sichtbar, nochmal, gemeldet, geoeffnet } = snap
  const art = snapName(snap)
  const still = (text: string) => ({ text, voll: false })
  if (von_mir) {
    const { zeichen, text } = snapStand(zustand)
    return { text: `${zeichen} ${text} · ${art}`, voll: zustand !== 'geoeffnet' && zustand !== 'geloescht' }
  }
  if (entfernt) return still(`🚫 ${t('cm.entfernt', 'Medium entfernt')}`)
  if (abgelaufen) return still(`🕓 ${t('snap.abgelaufen', 'Abgelaufen — nicht geöffnet')}`)
  if (sichtbar) {
    return { text: t('snap.neu_tippen', 'Neuer {art} · Antippen', { art }), voll: true, tippen: 'oeffnen' }
  }
  if (nochmal) return { ...still(`↻ ${t('snap.nochmal', 'Nochmal ansehen (1× heute)')}`), tippen: 'nochmal' }
  if (gemeldet) return still(`⚑ ${t('snap.gemeldet', 'Gemeldet')} · ${art}`)
  return still(`${geoeffnet ? t('snap.z_geoeffnet', 'Geöffnet') : snapStand('pruefung').text} · ${art}`)
}
