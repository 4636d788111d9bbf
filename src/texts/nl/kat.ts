import type { Uebersetzung } from '../de'

export const kat: Uebersetzung['kat'] = {
  dating: 'Liefde & relatie',
  freunde: 'Vriendschap & gesprek',
  reisen: 'Reizen & onderweg',
  kultur: 'Uitgaan, cultuur & events',
  sport: 'Sport & outdoor',
  spiele: 'Hobby & creatief',
  zusammen: 'Gezin, stellen & generaties',
  weitere: 'Overige',
  business: 'Zakelijk & uitwisseling',
  gesundheit: 'Wellness & gezondheid',
  gesellschaft: 'Samenleving, kennis & inzet',
  tiere: 'Mens & dier',
  essen_trinken: 'Eten & drinken',
  wellness: 'Wellness',
}
