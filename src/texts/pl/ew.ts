import type { Uebersetzung } from '../de'

export const ew: Uebersetzung['ew'] = {
  gerade: 'przed chwilą',
  vor_min: '{n} min temu',
  vor_std: '{n} godz. temu',
  melden_text: 'Człowiek z zespołu VELUN sprawdzi to w ciągu 24 godzin.',
  grund_fake: 'Fałszywy profil',
  grund_belaestigung: 'Nękanie',
  grund_betrug: 'Oszustwo',
  grund_inhalt: 'Nieodpowiednie treści',
  grund_kind: 'Osoba niepełnoletnia',
  grund_anderes: 'Coś innego',
}
