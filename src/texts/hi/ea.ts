import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'कॉल करें',
  tab_hilfe: 'मदद (PIMO)',
}
