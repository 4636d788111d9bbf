import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Call',
  tab_hilfe: 'Help (PIMO)',
}
