/*
 * Supplies Portuguese greetings between inviter and invited; {name} is the other person.
 */
import type { Uebersetzung } from '../de'

export const fs: Uebersetzung['fs'] = {
  einladen: 'Convidar',
  hallo_einlader: '👋 {name} convidou-te',
  hallo_eingeladen: 'Novidade: {name} chegou através de ti',
  hallo_sagen: 'Dizer olá',
}
