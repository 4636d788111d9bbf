import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Ligar',
  tab_hilfe: 'Ajuda (PIMO)',
}
