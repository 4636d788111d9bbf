import type { ChatZeile } from '@/chats/zeile/typen'
import { wieWeit } from '@/chats/zustellung'
import { snapStand } from '@/media/snap/snapWorte'
import { t } from '@/shell/texte'

interface Zustand {
  zeichen: string
  text: string
  art: 'neu' | 'voll' | 'leer'
}

/** Whose turn it is in a direct chat, as a mark. */
export function zustand(zeile: ChatZeile): Zustand | undefined {
  const { art, typ, letzte, ungelesen, snap_letzte } = zeile
  if (art !== 'direkt' || typ === 'anfrage' || !letzte) return undefined
  if (!letzte.von_mir) {
    return ungelesen
      ? { zeichen: '■', text: t('sg.z_neu', 'Neu'), art: 'neu' }
      : { zeichen: '□', text: t('sg.z_empfangen', 'Empfangen'), art: 'leer' }
  }
  if (letzte.geloescht) return undefined
  if (snap_letzte?.von_mir && snap_letzte.zustand !== 'neu') {
    return { ...snapStand(snap_letzte.zustand), art: snap_letzte.zustand === 'geoeffnet' ? 'leer' : 'voll' }
  }
  const status = wieWeit(letzte)
  if (status === 'gelesen') return { zeichen: '▷', text: t('snap.z_geoeffnet', 'Geöffnet'), art: 'leer' }
  const zugestellt = status === 'zugestellt'
  return {
    zeichen: '➤',
    text: zugestellt ? t('snap.z_zugestellt', 'Zugestellt') : t('snap.z_gesendet', 'Gesendet'),
    art: 'voll',
  }
}
