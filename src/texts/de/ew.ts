export const ew = {
  gerade: 'gerade eben',
  vor_min: 'vor {n} Min.',
  vor_std: 'vor {n} Std.',
  melden_text: 'Ein Mensch aus dem VELUN-Team schaut es innerhalb von 24 Stunden an.',
  grund_fake: 'Falsches Profil',
  grund_belaestigung: 'Belästigung',
  grund_betrug: 'Betrug',
  grund_inhalt: 'Unangemessener Inhalt',
  grund_kind: 'Minderjährig',
  grund_anderes: 'Etwas anderes',
}
