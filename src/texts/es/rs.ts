/*
 * Labels Spanish crisis contacts; the matching phone numbers appear in the ges notice.
 */
import type { Uebersetzung } from '../de'

export const rs: Uebersetzung['rs'] = {
  krise_ambulanz: 'Ambulancia',
  krise_dargebotene_hand: 'Die Dargebotene Hand',
  krise_jugend: 'Jóvenes',
  krise_notruf: 'Emergencias',
  krise_telefonseelsorge: 'Atención telefónica',
}
