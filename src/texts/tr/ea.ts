import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Ara',
  tab_hilfe: 'Yardım (PIMO)',
}
