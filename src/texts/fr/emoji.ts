/*
 * Supplies the French wording for choosing an emoji.
 */
import type { Uebersetzung } from '../de'

/**
 * zuletzt_leer explains a recent list that is still empty, whereas nichts reports a search without
 * a hit; the g_ entries are group headings.
 */
export const emoji: Uebersetzung['emoji'] = {
  waehlen: 'Choisir un emoji',
  zuletzt: 'Récents',
  nichts: 'Aucun emoji trouvé.',
  suchen: 'Rechercher un emoji',
  zuletzt_leer: 'Ici apparaissent les emojis que tu as utilisés en dernier.',
  g_smileys: 'Smileys & personnes',
  g_tiere: 'Animaux & nature',
  g_essen: 'Manger & boire',
  g_aktivitaeten: 'Activités',
  g_reisen: 'Voyages & lieux',
  g_objekte: 'Objets',
  g_symbole: 'Symboles',
  g_flaggen: 'Drapeaux',
  hautfarbe: 'Couleur de peau',
}
