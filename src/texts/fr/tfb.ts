/*
 * One French line telling users that friends holding their number can find them.
 */
import type { Uebersetzung } from '../de'

export const tfb: Uebersetzung['tfb'] = {
  zeile: 'Les amis qui ont ton numéro te trouvent sur VELUN — modifiable à tout moment dans le compte',
}
