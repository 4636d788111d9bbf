import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Zadzwoń',
  tab_hilfe: 'Pomoc (PIMO)',
}
