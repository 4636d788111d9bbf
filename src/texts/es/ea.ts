import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Llamar',
  tab_hilfe: 'Ayuda (PIMO)',
}
