/*
 * Italian chat notices for an ended connection, an inactive account or a pending photo check, plus
 * day labels.
 */
import type { Uebersetzung } from '../de'

export const chat: Uebersetzung['chat'] = {
  beendet: 'Questa connessione è finita.',
  erst_verif: 'Potrai scrivere dopo la tua verifica con foto.',
  inaktiv: 'Questo account non è più attivo.',
  heute: 'Oggi',
  gestern: 'Ieri',
  bevor: 'Prima di incontrarvi',
  uebersetzen: 'Traduci',
}
