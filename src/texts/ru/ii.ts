/*
 * Supplies Russian choices for a time span, including not deleting.
 */
import type { Uebersetzung } from '../de'

export const ii: Uebersetzung['ii'] = {
  d_1h: '1 час',
  d_4h: '4 часа',
  d_heute: 'Сегодня',
  d_nie: 'Не удалять',
}
