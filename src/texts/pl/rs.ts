/*
 * Labels crisis contacts in Polish; 'Die Dargebotene Hand' stays German as the helpline's proper
 * name.
 */
import type { Uebersetzung } from '../de'

export const rs: Uebersetzung['rs'] = {
  krise_ambulanz: 'Pogotowie',
  krise_dargebotene_hand: 'Die Dargebotene Hand',
  krise_jugend: 'Młodzież',
  krise_notruf: 'Numer alarmowy',
  krise_telefonseelsorge: 'Telefon zaufania',
}
