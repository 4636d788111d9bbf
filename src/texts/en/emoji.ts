import type { Uebersetzung } from '../de'

export const emoji: Uebersetzung['emoji'] = {
  waehlen: 'Choose an emoji',
  zuletzt: 'Recent',
  nichts: 'No emoji found.',
  suchen: 'Search emojis',
  zuletzt_leer: 'The emojis you used last appear here.',
  g_smileys: 'Smileys & people',
  g_tiere: 'Animals & nature',
  g_essen: 'Food & drink',
  g_aktivitaeten: 'Activities',
  g_reisen: 'Travel & places',
  g_objekte: 'Objects',
  g_symbole: 'Symbols',
  g_flaggen: 'Flags',
  hautfarbe: 'Skin tone',
}
