import type { Uebersetzung } from '../de'

export const kat: Uebersetzung['kat'] = {
  dating: 'Miłość i związek',
  freunde: 'Przyjaźń i rozmowa',
  reisen: 'Podróże i w drodze',
  kultur: 'Wyjścia, kultura i wydarzenia',
  sport: 'Sport i plener',
  spiele: 'Hobby i kreatywność',
  zusammen: 'Rodzina, pary i pokolenia',
  weitere: 'Inne',
  business: 'Biznes i wymiana',
  gesundheit: 'Wellness i zdrowie',
  gesellschaft: 'Społeczeństwo, wiedza i zaangażowanie',
  tiere: 'Ludzie i zwierzęta',
  essen_trinken: 'Jedzenie i picie',
  wellness: 'Wellness',
}
