import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Chiama',
  tab_hilfe: 'Aiuto (PIMO)',
}
