import type { Uebersetzung } from '../de'

export const rs: Uebersetzung['rs'] = {
  krise_ambulanz: 'Ambulance',
  krise_dargebotene_hand: 'Die Dargebotene Hand',
  krise_jugend: 'Jongeren',
  krise_notruf: 'Noodnummer',
  krise_telefonseelsorge: 'Telefonische hulplijn',
}
