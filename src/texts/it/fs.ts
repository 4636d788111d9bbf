/*
 * Italian greetings for both sides of an invitation; {name} is the other person.
 */
import type { Uebersetzung } from '../de'

export const fs: Uebersetzung['fs'] = {
  einladen: 'Invita',
  hallo_einlader: '👋 Ti ha invitato {name}',
  hallo_eingeladen: 'Novità: {name} è qui grazie a te',
  hallo_sagen: 'Saluta',
}
