/*
 * Supplies Russian relative times and the reasons offered when reporting someone.
 */
import type { Uebersetzung } from '../de'

/**
 * With n=5, vor_min reads "5 мин назад"; the abbreviations need no plural forms.
 */
export const ew: Uebersetzung['ew'] = {
  gerade: 'только что',
  vor_min: '{n} мин назад',
  vor_std: '{n} ч назад',
  melden_text: 'Человек из команды VELUN посмотрит в течение 24 часов.',
  grund_fake: 'Фальшивый профиль',
  grund_belaestigung: 'Домогательства',
  grund_betrug: 'Мошенничество',
  grund_inhalt: 'Неприемлемое содержание',
  grund_kind: 'Несовершеннолетний',
  grund_anderes: 'Другое',
}
