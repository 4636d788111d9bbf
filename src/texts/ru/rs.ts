/*
 * Supplies Russian names for crisis contacts; "Die Dargebotene Hand" stays German as the
 * helpline's proper name.
 */
import type { Uebersetzung } from '../de'

export const rs: Uebersetzung['rs'] = {
  krise_ambulanz: 'Скорая помощь',
  krise_dargebotene_hand: 'Die Dargebotene Hand',
  krise_jugend: 'Молодёжь',
  krise_notruf: 'Экстренный вызов',
  krise_telefonseelsorge: 'Телефон доверия',
}
