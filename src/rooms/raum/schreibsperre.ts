import { t } from '@/shell/texte'
import type { Kundenraum, Raumchat } from '../typen'

/** Why the member reads along and can't write, in the composer's place; empty where they can. */
export function schreibsperre(chat?: Pick<Raumchat, 'stumm_bis'>, eigener?: Partial<Kundenraum>): string {
  const { kanal, darf_schreiben, eingefroren, archiviert } = eigener ?? {}
  if (kanal && darf_schreiben === false) {
    return `📢 ${t('kn.nur_lesen', 'Das ist ein Kanal — hier schreiben nur die Gastgeber. Du liest mit und kannst reagieren.')}`
  }
  if (chat?.stumm_bis) return t('ui.stumm', 'Ein Moderator hat dich vorübergehend stummgeschaltet.')
  return eingefroren || archiviert ? t('rs.nur_lesen', 'Hier kannst du gerade nur lesen.') : ''
}
