/*
 * Supplies the Spanish wording for choosing an emoji.
 */
import type { Uebersetzung } from '../de'

/**
 * An empty recent list (zuletzt_leer) and a search without a hit (nichts) have separate texts; the
 * g_ entries are group headings.
 */
export const emoji: Uebersetzung['emoji'] = {
  waehlen: 'Elegir un emoji',
  zuletzt: 'Recientes',
  nichts: 'No se ha encontrado ningún emoji.',
  suchen: 'Buscar emojis',
  zuletzt_leer: 'Aquí aparecen los últimos emojis que has usado.',
  g_smileys: 'Caras y personas',
  g_tiere: 'Animales y naturaleza',
  g_essen: 'Comer y beber',
  g_aktivitaeten: 'Actividades',
  g_reisen: 'Viajes y lugares',
  g_objekte: 'Objetos',
  g_symbole: 'Símbolos',
  g_flaggen: 'Banderas',
  hautfarbe: 'Tono de piel',
}
