/*
 * Supplies Turkish invitation texts, with {name} standing for inviter or invitee.
 */
import type { Uebersetzung } from '../de'

export const fs: Uebersetzung['fs'] = {
  einladen: 'Davet et',
  hallo_einlader: '👋 {name} seni davet etti',
  hallo_eingeladen: 'Yeni: {name} senin sayende katıldı',
  hallo_sagen: 'Merhaba de',
}
