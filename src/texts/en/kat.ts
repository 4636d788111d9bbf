import type { Uebersetzung } from '../de'

export const kat: Uebersetzung['kat'] = {
  dating: 'Love & partnership',
  freunde: 'Friendship & conversation',
  reisen: 'Travel & on the road',
  kultur: 'Going out, culture & events',
  sport: 'Sport & outdoors',
  spiele: 'Hobbies & creativity',
  zusammen: 'Family, couples & generations',
  weitere: 'More',
  business: 'Business & exchange',
  gesundheit: 'Wellness & health',
  gesellschaft: 'Society, knowledge & engagement',
  tiere: 'People & animals',
  essen_trinken: 'Food & drink',
  wellness: 'Wellness',
}
