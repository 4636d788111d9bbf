/*
 * Explains in Russian why the country is asked: price, currency and tax.
 */
import type { Uebersetzung } from '../de'

export const lf: Uebersetzung['lf'] = {
  warum: 'От страны зависят цена, валюта и налог — поэтому мы спрашиваем один раз.',
}
