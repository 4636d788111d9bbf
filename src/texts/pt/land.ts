/*
 * Adds Portuguese picker texts to the country names.
 */
import type { Uebersetzung } from '../de'
import { laender } from './laender'

/**
 * XX follows the spread, so this text wins over an XX in laender.
 */
export const land: Uebersetzung['land'] = {
  ...laender,
  XX: 'outro país',
  suchen: 'Procurar um país …',
  keiner: 'Nenhum país encontrado',
}
