import type { Uebersetzung } from '../de'

export const rs: Uebersetzung['rs'] = {
  krise_ambulanz: 'Ambulanza',
  krise_dargebotene_hand: 'Telefono Amico',
  krise_jugend: 'Giovani',
  krise_notruf: 'Emergenza',
  krise_telefonseelsorge: 'Ascolto telefonico',
}
