import type { Uebersetzung } from '../de'

export const lf: Uebersetzung['lf'] = {
  warum: 'Het land bepaalt prijs, valuta en belasting — daarom vragen we het één keer.',
}
