import { t } from '@/shell/texte'
import type { ChatAnruf } from '../typen'

export function anrufTitel({ video, verpasst }: ChatAnruf): string {
  if (verpasst) {
    return video
      ? t('cw.verpasst_video', 'Verpasster Videoanruf')
      : t('cw.verpasst_sprache', 'Verpasster Sprachanruf')
  }
  return video ? t('gc.videoanruf', 'Videoanruf') : t('cw.sprachanruf', 'Sprachanruf')
}

/** How long a call lasted, or why it came to nothing. */
export function anrufUnter({ dauer_s, richtung, status }: ChatAnruf): string {
  if (dauer_s > 0) return dauerText(dauer_s)
  if (richtung === 'rein') return status === 'abgelehnt' ? t('cw.abgelehnt', 'Abgelehnt') : ''
  if (status === 'besetzt') return t('wa.besetzt', 'Besetzt')
  return ['verpasst', 'abgelehnt'].includes(status) ? t('cw.keine_antwort', 'Keine Antwort') : ''
}

export function dauerText(sekunden: number): string {
  if (sekunden < 60) return t('cw.sek', '{n} Sek.', { n: sekunden })
  const minuten = Math.round(sekunden / 60)
  if (minuten < 60) return t('cw.min', '{n} Min.', { n: minuten })
  return t('cw.std', '{h} Std. {m} Min.', { h: Math.floor(minuten / 60), m: minuten % 60 })
}
