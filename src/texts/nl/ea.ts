import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Bellen',
  tab_hilfe: 'Hulp (PIMO)',
}
