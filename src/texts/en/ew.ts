import type { Uebersetzung } from '../de'

export const ew: Uebersetzung['ew'] = {
  gerade: 'just now',
  vor_min: '{n} min ago',
  vor_std: '{n} h ago',
  melden_text: 'A person from the VELUN team will look at it within 24 hours.',
  grund_fake: 'Fake profile',
  grund_belaestigung: 'Harassment',
  grund_betrug: 'Scam',
  grund_inhalt: 'Inappropriate content',
  grund_kind: 'Underage',
  grund_anderes: 'Something else',
}
