import { t } from '@/shell/texte'
import type { Kurzvideo, Kurzvideogrund } from './typen'

export const raumName = (raum = ''): string => t(`raum.${raum}`, raum.replaceAll('_', ' '))

/** Why it is shown, in a line; empty where there is no reason. */
export function gruendeText({ gruende = [], raum }: Pick<Kurzvideo, 'gruende' | 'raum'>): string {
  const worte: Record<Kurzvideogrund, () => string> = {
    raum: () => t('kv.grund_raum', 'Aus deinem Raum {raum}', { raum: raumName(raum) }),
    naehe: () => t('kv.grund_naehe', 'In deiner Nähe'),
    neu: () => t('kv.grund_neu', 'Neu'),
  }
  return gruende.flatMap((grund) => (Object.hasOwn(worte, grund) ? worte[grund]() : [])).join(' · ')
}

export function warumText(video: Pick<Kurzvideo, 'gruende' | 'raum'>): string {
  const gruende = gruendeText(video)
  const weil = gruende
    ? t('kv.warum_weil', 'Weil: {gruende}.', { gruende })
    : t('kv.warum_offen', 'Weil die Person das Video für Entdecken freigegeben hat und es neu genug ist.')
  return `${weil} ${t('kv.warum_nie', 'Nie aus geschützten Räumen, nie von Leuten, die du blockiert hast.')}`
}

/** How far the review of one's own video is. */
export function statusText({
  status,
  oeffentlich,
  reason,
}: Pick<Kurzvideo, 'status' | 'oeffentlich' | 'reason'>): string {
  if (status === 'approved')
    return oeffentlich ? t('kv.st_online', 'Auf Entdecken') : t('kv.st_privat', 'Nur für dich')
  if (status !== 'rejected') return t('kv.st_pruefung', 'Wird geprüft')
  return [t('kv.st_abgelehnt', 'Abgelehnt'), reason].filter(Boolean).join(' — ')
}
