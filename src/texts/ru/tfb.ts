/*
 * Tells users in Russian that friends holding their number can find them.
 */
import type { Uebersetzung } from '../de'

export const tfb: Uebersetzung['tfb'] = {
  zeile: 'Друзья, у которых есть твой номер, найдут тебя в VELUN — это всегда можно изменить в аккаунте',
}
