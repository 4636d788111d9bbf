/*
 * Explains in Turkish why the country is asked: price, currency and tax.
 */
import type { Uebersetzung } from '../de'

export const lf: Uebersetzung['lf'] = {
  warum: 'Ülke; fiyatı, para birimini ve vergiyi belirler — bu yüzden bir kez soruyoruz.',
}
