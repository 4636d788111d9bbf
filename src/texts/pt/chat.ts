/*
 * Supplies Portuguese chat notices: why writing is blocked, day separators and the translate
 * action.
 */
import type { Uebersetzung } from '../de'

export const chat: Uebersetzung['chat'] = {
  beendet: 'Esta ligação terminou.',
  erst_verif: 'Podes escrever depois da tua verificação por foto.',
  inaktiv: 'Esta conta já não está ativa.',
  heute: 'Hoje',
  gestern: 'Ontem',
  bevor: 'Antes de se encontrarem',
  uebersetzen: 'Traduzir',
}
