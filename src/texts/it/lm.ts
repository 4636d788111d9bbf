import type { Uebersetzung } from '../de'

export const lm: Uebersetzung['lm'] = {
  titel: 'Altro',
  leer: "Nella barra c'è posto per tutto.",
}
