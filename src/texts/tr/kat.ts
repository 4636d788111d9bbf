/*
 * Supplies the Turkish names of the topic categories; gesundheit and wellness overlap in wording,
 * so keep "ve sağlık" in the former to tell them apart.
 */
import type { Uebersetzung } from '../de'

export const kat: Uebersetzung['kat'] = {
  dating: 'Aşk & Ortaklık',
  freunde: 'Arkadaşlık ve sohbet',
  reisen: 'Seyahat ve yolda',
  kultur: 'Dışarı çıkmak, kültür ve etkinlikler',
  sport: 'Spor ve açık hava',
  spiele: 'Hobi ve yaratıcılık',
  zusammen: 'Aile, çiftler ve kuşaklar',
  weitere: 'Diğerleri',
  business: 'İş ve fikir alışverişi',
  gesundheit: 'Sağlıklı yaşam ve sağlık',
  gesellschaft: 'Toplum, bilgi ve katılım',
  tiere: 'İnsan ve hayvan',
  essen_trinken: 'Yeme ve içme',
  wellness: 'Sağlıklı yaşam',
}
