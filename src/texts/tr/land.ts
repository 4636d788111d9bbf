/*
 * Joins the Turkish country names with the country search texts.
 */
import type { Uebersetzung } from '../de'
import { laender } from './laender'

/**
 * Spread first, so the keys below win over equal ones from laender.
 */
export const land: Uebersetzung['land'] = {
  ...laender,
  XX: 'başka ülke',
  suchen: 'Ülke ara …',
  keiner: 'Ülke bulunamadı',
}
