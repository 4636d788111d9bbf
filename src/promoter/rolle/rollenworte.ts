import { t } from '@/shell/texte'
import type { Promoterstand, Rolle } from './typen'

export const ROLLE_NAME: Record<Rolle['rolle'], () => string> = {
  kunde: () => t('rolle.du_kunde', 'Kunde'),
  promoter: () => t('rolle.du_promoter', 'Promoter'),
  beides: () => t('rolle.du_beides', 'Kunde und Promoter'),
}

const PROMOTER_STAND: Record<Promoterstand, () => string> = {
  aktiv: () => t('rolle.p_aktiv', 'aktiv'),
  ruhend: () => t('rolle.p_ruhend', 'ruhend'),
  pausiert: () => t('rolle.p_pausiert', 'pausiert'),
  antrag_offen: () => t('rolle.p_antrag', 'Antrag eingereicht'),
  antrag_abgelehnt: () => t('rolle.p_abgelehnt', 'Antrag nicht angenommen'),
  gesperrt: () => t('rolle.p_gesperrt', 'gesperrt'),
}

/** A newer back end may know more states than this app. */
export const standname = ({ promoter }: Pick<Rolle, 'promoter'>): string =>
  promoter ? (PROMOTER_STAND[promoter]?.() ?? promoter) : t('rolle.p_nein', 'nein')
