/*
 * Labels Portuguese periods before deletion, including not deleting.
 */
import type { Uebersetzung } from '../de'

export const ii: Uebersetzung['ii'] = {
  d_1h: '1 hora',
  d_4h: '4 horas',
  d_heute: 'Hoje',
  d_nie: 'Não apagar',
}
