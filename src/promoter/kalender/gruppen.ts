import { t } from '@/shell/texte'
import type { Gruppe } from './typen'

export const GOLD = '#f0c96a'

export const GRUPPENFARBE: Record<Gruppe, string> = {
  webinare: '#7cc4ff',
  events: '#ffb36b',
  incentives: GOLD,
}

export const gruppenname = (gruppe: Gruppe): string =>
  ({
    webinare: t('kal.f_webinare', 'Webinare'),
    events: t('kal.f_events', 'Events'),
    incentives: t('kal.f_incentives', 'Incentives'),
  })[gruppe]
