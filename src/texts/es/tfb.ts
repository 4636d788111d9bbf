/*
 * Tells users in Spanish that friends with their number can find them.
 */
import type { Uebersetzung } from '../de'

export const tfb: Uebersetzung['tfb'] = {
  zeile:
    'Los amigos que tienen tu número te encuentran en VELUN: puedes cambiarlo cuando quieras en la cuenta',
}
