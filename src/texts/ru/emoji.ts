/*
 * Supplies Russian texts for an emoji picker: search, recent items, group headings and skin tone.
 */
import type { Uebersetzung } from '../de'

/**
 * nichts answers a search without hits, while zuletzt_leer fills the recent list before anything
 * was used.
 */
export const emoji: Uebersetzung['emoji'] = {
  waehlen: 'Выбрать эмодзи',
  zuletzt: 'Недавние',
  nichts: 'Эмодзи не найдены.',
  suchen: 'Поиск эмодзи',
  zuletzt_leer: 'Здесь появятся недавно использованные эмодзи.',
  g_smileys: 'Смайлы и люди',
  g_tiere: 'Животные и природа',
  g_essen: 'Еда и напитки',
  g_aktivitaeten: 'Занятия',
  g_reisen: 'Путешествия и места',
  g_objekte: 'Предметы',
  g_symbole: 'Символы',
  g_flaggen: 'Флаги',
  hautfarbe: 'Цвет кожи',
}
