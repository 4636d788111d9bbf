/*
 * Explains in Portuguese that country determines price, currency and taxes.
 */
import type { Uebersetzung } from '../de'

export const lf: Uebersetzung['lf'] = {
  warum: 'O país determina o preço, a moeda e os impostos — por isso perguntamos uma vez.',
}
