/*
 * Supplies Portuguese texts for an emoji picker with search, recents and skin tone.
 */
import type { Uebersetzung } from '../de'

/**
 * nichts answers a search without hits, zuletzt_leer an empty recents list; the g_ keys are group
 * headings.
 */
export const emoji: Uebersetzung['emoji'] = {
  waehlen: 'Escolher um emoji',
  zuletzt: 'Recentes',
  nichts: 'Nenhum emoji encontrado.',
  suchen: 'Procurar emojis',
  zuletzt_leer: 'Aqui aparecem os últimos emojis que usaste.',
  g_smileys: 'Caras e pessoas',
  g_tiere: 'Animais e natureza',
  g_essen: 'Comer e beber',
  g_aktivitaeten: 'Atividades',
  g_reisen: 'Viagens e lugares',
  g_objekte: 'Objetos',
  g_symbole: 'Símbolos',
  g_flaggen: 'Bandeiras',
  hautfarbe: 'Tom de pele',
}
