import type { Uebersetzung } from '../de'

export const fs: Uebersetzung['fs'] = {
  einladen: 'Zaproś',
  hallo_einlader: '👋 {name} zaprasza cię do VELUN',
  hallo_eingeladen: 'Nowość: {name} jest tu dzięki tobie',
  hallo_sagen: 'Przywitaj się',
}
