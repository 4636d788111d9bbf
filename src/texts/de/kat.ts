import type { Raumkategorie } from '../kennungen/raumkategorien'

export const kat = {
  dating: 'Liebe & Partnerschaft',
  freunde: 'Freundschaft & Gespräch',
  reisen: 'Reisen & Unterwegs',
  kultur: 'Ausgehen, Kultur & Events',
  sport: 'Sport & Outdoor',
  spiele: 'Hobby & Kreativ',
  zusammen: 'Familie, Paare & Generationen',
  weitere: 'Weitere',
  business: 'Business & Austausch',
  gesundheit: 'Wellness & Gesundheit',
  gesellschaft: 'Gesellschaft, Wissen & Engagement',
  tiere: 'Mensch & Tiere',
  essen_trinken: 'Essen & Trinken',
  wellness: 'Wellness',
} satisfies Record<Raumkategorie, string>
