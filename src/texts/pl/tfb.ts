/*
 * Tells Polish users that friends holding their number can find them.
 */
import type { Uebersetzung } from '../de'

export const tfb: Uebersetzung['tfb'] = {
  zeile: 'Znajomi, którzy mają twój numer, znajdą cię w VELUN — w każdej chwili zmienisz to w koncie',
}
