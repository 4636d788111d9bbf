/*
 * Joins the Russian country names with the texts of the country search.
 */
import type { Uebersetzung } from '../de'
import { laender } from './laender'

/**
 * Keys after the spread win, so XX here overrides an XX from laender.
 */
export const land: Uebersetzung['land'] = {
  ...laender,
  XX: 'другая страна',
  suchen: 'Найти страну …',
  keiner: 'Страна не найдена',
}
