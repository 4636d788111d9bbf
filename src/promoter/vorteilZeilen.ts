import { t } from '@/shell/texte'
import { geld } from './geld'
import type { Vorteile } from './typen'

/** What the card says; a line about money that never came is left out. */
export function vorteilZeilen(v: Vorteile): string[] {
  const betrag = (rappen: number) => geld(rappen, v.waehrung)
  if (v.rolle === 'kunde') {
    return [
      t('vt.eingeladen', 'Eingeladen: {n} · davon zahlend: {z}', { n: v.eingeladen, z: v.zahlend }),
      v.haettest_rappen > 0 &&
        t('vt.haettest', 'Als Promoter hättest du daran bisher ca. {betrag} verdient.', {
          betrag: betrag(v.haettest_rappen),
        }),
      t('vt.je_freund', 'Als Promoter wären das ca. {betrag} pro Monat je zahlendem Freund.', {
        betrag: betrag(v.je_freund_monat_rappen),
      }),
    ].filter((zeile) => zeile !== false)
  }
  const { team, vorher } = v
  return [
    t('vt.trichter', 'Klicks {k} → registriert {r} → zahlend {z}', {
      k: v.klicks,
      r: v.registriert,
      z: v.zahlend,
    }),
    t('vt.monate', 'Letzter Monat: {betrag} · dieser Monat: {jetzt}', {
      betrag: betrag(v.aktuell_monat_rappen),
      jetzt: betrag(v.dieser_monat_rappen),
    }),
    t('vt.team', 'Team: {p2} Promoter (Stufe 1), {p3} (Stufe 2) · {k} Kunden', {
      p2: team.promoter_ebene2,
      p3: team.promoter_ebene3,
      k: team.kunden_ebene2 + team.kunden_ebene3,
    }),
    (vorher?.haettest_rappen ?? 0) > 0 &&
      t(
        'vt.vorher',
        'Vor deinem Start: deine damals Eingeladenen hätten dir ca. {betrag} gebracht — sie bleiben, wie es war.',
        { betrag: betrag(vorher?.haettest_rappen ?? 0) },
      ),
  ].filter((zeile) => zeile !== false)
}
