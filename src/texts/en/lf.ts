import type { Uebersetzung } from '../de'

export const lf: Uebersetzung['lf'] = {
  warum: 'The country sets the price, currency and tax — that is why we ask once.',
}
