/*
 * Labels crisis contacts in Portuguese; the Swiss helpline keeps its German name.
 */
import type { Uebersetzung } from '../de'

export const rs: Uebersetzung['rs'] = {
  krise_ambulanz: 'Ambulância',
  krise_dargebotene_hand: 'Die Dargebotene Hand',
  krise_jugend: 'Jovens',
  krise_notruf: 'Emergência',
  krise_telefonseelsorge: 'Apoio por telefone',
}
