import { t } from '@/shell/texte'
import type { PartnerPipeline, PartnerWerbung } from './typen'

/** "3 Betriebe · 1 aktiv · 2 warten auf Bestätigung" */
export function listenstand({ eintraege = [] }: PartnerPipeline): string {
  return t('pg.zahlen', '{n} Betriebe · {aktiv} aktiv · {offen} warten auf Bestätigung', {
    n: eintraege.length,
    aktiv: eintraege.filter(({ stufe }) => stufe === 'aktiv').length,
    offen: eintraege.filter(({ wartet_bestaetigung }) => wartet_bestaetigung).length,
  })
}

export function partnerzahl({ verguetung }: Pick<PartnerWerbung, 'verguetung'>): string {
  const n = verguetung?.partner ?? 0
  return verguetung?.gebuehr_eingefuehrt
    ? t('pg.app_verg_an', 'Deine Partner: {n}', { n })
    : t('pg.verg_null', 'Deine Partner: {n} · Vergütung startet, sobald die Partnergebühr festgelegt ist.', {
        n,
      })
}
