/*
 * Supplies Russian answers for what someone is in the mood for; "Открыт(а)" covers both
 * grammatical genders.
 */
import type { Uebersetzung } from '../de'

export const lust: Uebersetzung['lust'] = {
  treffen: 'Давай встретимся',
  kaffee: 'Кофе или еда',
  ausgang: 'Концерт или выход в свет',
  sport: 'Спорт или поход',
  reise: 'Попутчики',
  chat: 'Приятное общение',
  freundschaft: 'Открыт(а) для дружбы',
  fest: 'Что-то серьёзное',
}
