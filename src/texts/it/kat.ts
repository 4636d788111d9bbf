import type { Uebersetzung } from '../de'

export const kat: Uebersetzung['kat'] = {
  dating: 'Amore & coppia',
  freunde: 'Amicizia & conversazione',
  reisen: 'Viaggi & in giro',
  kultur: 'Uscite, cultura & eventi',
  sport: 'Sport & aria aperta',
  spiele: 'Hobby & creatività',
  zusammen: 'Famiglia, coppie & generazioni',
  weitere: 'Altro',
  business: 'Business & scambio',
  gesundheit: 'Benessere & salute',
  gesellschaft: 'Società, sapere & impegno',
  tiere: 'Persone & animali',
  essen_trinken: 'Mangiare & bere',
  wellness: 'Benessere',
}
