/*
 * Turkish hint that friends who know your number can find you.
 */
import type { Uebersetzung } from '../de'

export const tfb: Uebersetzung['tfb'] = {
  zeile: "Numaranı bilen arkadaşların seni VELUN'da bulur — hesapta her zaman değiştirilebilir",
}
