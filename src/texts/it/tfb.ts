import type { Uebersetzung } from '../de'

export const tfb: Uebersetzung['tfb'] = {
  zeile: "Gli amici che hanno il tuo numero ti trovano su VELUN — modificabile in ogni momento nell'account",
}
