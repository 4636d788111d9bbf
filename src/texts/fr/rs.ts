/*
 * Labels French crisis contacts; the matching phone numbers appear in the ges notice.
 */
import type { Uebersetzung } from '../de'

export const rs: Uebersetzung['rs'] = {
  krise_ambulanz: 'Ambulance',
  krise_dargebotene_hand: 'La Main Tendue',
  krise_jugend: 'Jeunes',
  krise_notruf: 'Urgences',
  krise_telefonseelsorge: 'Écoute téléphonique',
}
