/*
 * Supplies Turkish names for crisis contacts; the Swiss helpline keeps its German proper name.
 */
import type { Uebersetzung } from '../de'

export const rs: Uebersetzung['rs'] = {
  krise_ambulanz: 'Ambulans',
  krise_dargebotene_hand: 'Die Dargebotene Hand',
  krise_jugend: 'Gençler',
  krise_notruf: 'Acil çağrı',
  krise_telefonseelsorge: 'Telefonla destek',
}
