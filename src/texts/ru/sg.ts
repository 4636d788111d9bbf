/*
 * Supplies Russian sticker captions, compact ages and list states.
 */
import type { Uebersetzung } from '../de'

/**
 * Ages here carry no "ago": n=5 gives "5 мин", where the ew section gives "5 мин назад".
 */
export const sg: Uebersetzung['sg'] = {
  st_hi: 'Привет',
  st_liebe: 'Любовь',
  st_haha: 'хаха',
  st_traurig: 'Грусть',
  st_wow: 'Вау',
  st_danke: 'Спасибо',
  st_ort: '📍 Местоположение',
  jetzt: 'сейчас',
  vor_min: '{n} мин',
  vor_std: '{n} ч',
  vor_tage: '{n} д',
  vor_wo: '{n} нед.',
  angepinnt: 'Закреплён',
  z_neu: 'Новое',
  z_empfangen: 'Получено',
}
