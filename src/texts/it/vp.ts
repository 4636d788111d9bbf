import type { Uebersetzung } from '../de'

export const vp: Uebersetzung['vp'] = {
  text: 'Con il profilo VELUN completo conosci persone nuove: suggerimenti, stanze, eventi, PIMO. Le tue chat e i tuoi amici restano come sono.',
}
