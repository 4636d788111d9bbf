/*
 * Names the French topic categories, from love to wellness.
 */
import type { Uebersetzung } from '../de'

/**
 * weitere is the catch-all label; gesundheit includes health, while wellness is wellbeing alone,
 * so keep them distinguishable.
 */
export const kat: Uebersetzung['kat'] = {
  dating: 'Amour & couple',
  freunde: 'Amitié & discussion',
  reisen: 'Voyages & trajets',
  kultur: 'Sorties, culture & événements',
  sport: 'Sport & plein air',
  spiele: 'Loisirs & créativité',
  zusammen: 'Famille, couples & générations',
  weitere: 'Autres',
  business: 'Business & échanges',
  gesundheit: 'Bien-être & santé',
  gesellschaft: 'Société, savoir & engagement',
  tiere: 'Humains & animaux',
  essen_trinken: 'Manger & boire',
  wellness: 'Bien-être',
}
