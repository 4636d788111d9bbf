import { raumnummer } from '@/shell/eigenerRaum'
import { t } from '@/shell/texte'
import type { Kundenraum } from '../typen'

/** What kind of room it is, in a line below its name. */
export function untertitel(raum: string, eigener?: Kundenraum): string {
  if (raumnummer(raum) === undefined) return t('ui.raum_unter', 'Nur sichtbar für Leute im selben Raum')
  if (!eigener) return ''
  const { gruppe, mitglieder: n, thema, unterthema_name, partner, art, kanal } = eigener
  if (gruppe) return `🔒 ${t('pe.gruppe', 'Gruppe')} · ${t('gc.personen', '{n} Personen', { n })}`
  return [
    kanal && '📢',
    thema && t(`raum.${thema}`, thema),
    unterthema_name,
    partner && t('rs.partner_raum', 'Partner-Raum'),
    art === 'privat' ? t('ui.privat', 'privat') : t('ui.offen', 'offen'),
    t('ui.n_mitglieder', '{n} dabei', { n }),
  ]
    .filter(Boolean)
    .join(' · ')
}
