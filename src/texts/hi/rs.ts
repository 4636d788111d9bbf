/*
 * Hindi labels for crisis contacts; one service keeps its German name as a proper name.
 */
import type { Uebersetzung } from '../de'

export const rs: Uebersetzung['rs'] = {
  krise_ambulanz: 'एम्बुलेंस',
  krise_dargebotene_hand: 'Die Dargebotene Hand',
  krise_jugend: 'युवा',
  krise_notruf: 'आपातकाल',
  krise_telefonseelsorge: 'फ़ोन पर सहायता',
}
