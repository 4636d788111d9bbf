import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Позвонить',
  tab_hilfe: 'Помощь (PIMO)',
}
