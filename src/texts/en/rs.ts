import type { Uebersetzung } from '../de'

export const rs: Uebersetzung['rs'] = {
  krise_ambulanz: 'Ambulance',
  krise_dargebotene_hand: 'Die Dargebotene Hand',
  krise_jugend: 'Young people',
  krise_notruf: 'Emergency',
  krise_telefonseelsorge: 'Telephone counselling',
}
