import { t } from '@/shell/texte'
import type { PaarStand } from '../typen'

export type PaarTat = 'ja' | 'abbrechen' | 'geschichte' | 'ohne' | 'nein'

/** What the member can do about it now. */
export function paartaten({ status, von_mir_beantragt, checkin_offen }: PaarStand): PaarTat[] {
  if (status === 'requested') return von_mir_beantragt ? ['abbrechen'] : ['ja', 'abbrechen']
  return status === 'checkin' && checkin_offen ? ['geschichte', 'ohne', 'nein'] : []
}

/** How it stands. */
export function paartext(paar: PaarStand): string {
  const { status, von_mir_beantragt, checkin_due_at = '', checkin_offen, partner_checkin, gift_note } = paar
  const name = paar.partner?.name ?? ''
  switch (status) {
    case 'requested':
      return von_mir_beantragt
        ? t('app.wartet_auf', 'Wartet auf {name}.', { name })
        : t('app.sagt_paar', '{name} sagt: Ihr seid ein Paar. Stimmt das?', { name })
    case 'confirmed':
      return t('app.paar_seit', 'Ihr seid ein VELUN-Paar. Check-in am {d}.', {
        d: checkin_due_at.slice(0, 10),
      })
    case 'checkin':
      if (checkin_offen) return t('app.sechs_monate', 'Sechs Monate sind um — seid ihr noch zusammen?')
      return partner_checkin
        ? t('app.beide_checkins', 'Beide Check-ins da — das VELUN-Team meldet sich.')
        : t('app.checkin_fehlt', 'Dein Check-in ist da, {name} fehlt noch.', { name })
    case 'gifted':
      return t('app.euer_geschenk', 'Euer Geschenk: ') + (gift_note ?? '')
    default:
      return t(
        'app.paar_text',
        'Wer sich über VELUN findet und zusammenbleibt, bekommt ein Geschenk. Eintragen im Chat (⋯ → Wir sind ein Paar).',
      )
  }
}
