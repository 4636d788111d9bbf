import type { Uebersetzung } from '../de'

export const tfb: Uebersetzung['tfb'] = {
  zeile: 'Friends who have your number find you on VELUN — you can change this any time in your account',
}
