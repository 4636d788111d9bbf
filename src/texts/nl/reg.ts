import type { Uebersetzung } from '../de'

export const reg: Uebersetzung['reg'] = {
  agb_name: 'voorwaarden',
  agb_und: 'en de',
  datenschutz: 'privacyverklaring',
  code_kurz: 'Code',
}
