import type { Uebersetzung } from '../de'

export const ew: Uebersetzung['ew'] = {
  gerade: 'zojuist',
  vor_min: '{n} min geleden',
  vor_std: '{n} uur geleden',
  melden_text: 'Een mens uit het VELUN-team kijkt er binnen 24 uur naar.',
  grund_fake: 'Nepprofiel',
  grund_belaestigung: 'Lastigvallen',
  grund_betrug: 'Oplichting',
  grund_inhalt: 'Ongepaste inhoud',
  grund_kind: 'Minderjarig',
  grund_anderes: 'Iets anders',
}
