import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Appeler',
  tab_hilfe: 'Aide (PIMO)',
}
