/*
 * Tells Portuguese users that friends with their number can find them.
 */
import type { Uebersetzung } from '../de'

export const tfb: Uebersetzung['tfb'] = {
  zeile: 'Os amigos que têm o teu número encontram-te na VELUN — podes alterar isto na conta quando quiseres',
}
