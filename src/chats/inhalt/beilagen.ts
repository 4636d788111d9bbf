import { t } from '@/shell/texte'
import type { Beilage } from '../beilage/typen'
import type { Inhalt } from './Inhalt'

const beilage = (art: Beilage['art'], worte: () => string): Inhalt => ({
  in: (traeger) => traeger.beilage?.art === art,
  worte,
})

export const ort = beilage('ort', () => `📍 ${t('cb.ort', 'Standort')}`)
export const live = beilage('live', () => `🛰 ${t('cb.live', 'Live-Standort')}`)
export const erlebnis = beilage('erlebnis', () => `📅 ${t('cb.erlebnis', 'Erlebnis')}`)
export const umfrage = beilage('umfrage', () => `📊 ${t('cb.umfrage', 'Umfrage')}`)
export const kontakt = beilage('kontakt', () => `👤 ${t('cb.kontakt', 'Kontakt')}`)
export const timer = beilage('timer', () => `⏱ ${t('cb.timer_titel', 'Selbstlöschende Nachrichten')}`)
export const dokument = beilage('dokument', () => `📄 ${t('cb.dokument', 'Dokument')}`)

/** Of a kind that only a newer app knows. */
export const unbekannt: Inhalt = {
  in: (traeger) => Boolean(traeger.beilage?.art),
  worte: () => t('cb.unbekannt', 'Diese Nachricht kann hier noch nicht angezeigt werden.'),
}
