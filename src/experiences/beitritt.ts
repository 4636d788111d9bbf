import { t } from '@/shell/texte'
import type { Beteiligung } from './typen'

/** What the reply to "I'm in" has made of the member. */
export function beitrittText(ich: Beteiligung): string {
  switch (ich) {
    case 'dabei':
      return t('ui.e_dabei_ok', 'Du bist dabei!')
    case 'warteliste':
      return t('ui.e_warteliste_ok', 'Du stehst auf der Warteliste.')
    default:
      return t('ui.e_anfrage_ok', 'Anfrage gesendet — der Gastgeber entscheidet.')
  }
}
