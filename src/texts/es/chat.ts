import type { Uebersetzung } from '../de'

export const chat: Uebersetzung['chat'] = {
  beendet: 'Esta conexión ha terminado.',
  erst_verif: 'Podrás escribir después de tu verificación por foto.',
  inaktiv: 'Esta cuenta ya no está activa.',
  heute: 'Hoy',
  gestern: 'Ayer',
  bevor: 'Antes de quedar',
  uebersetzen: 'Traducir',
}
