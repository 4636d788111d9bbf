import type { Uebersetzung } from '../de'

export const tfb: Uebersetzung['tfb'] = {
  zeile: 'Vrienden die je nummer hebben, vinden je op VELUN — altijd te wijzigen in je account',
}
