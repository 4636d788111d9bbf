/*
 * Joins the Hindi country names with the texts for searching them.
 */
import type { Uebersetzung } from '../de'
import { laender } from './laender'

/**
 * The spread comes first, so XX, suchen and keiner win over equal keys in laender.
 */
export const land: Uebersetzung['land'] = {
  ...laender,
  XX: 'दूसरा देश',
  suchen: 'देश खोजें …',
  keiner: 'कोई देश नहीं मिला',
}
