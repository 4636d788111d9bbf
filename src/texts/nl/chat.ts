import type { Uebersetzung } from '../de'

export const chat: Uebersetzung['chat'] = {
  beendet: 'Deze connectie is beëindigd.',
  erst_verif: 'Schrijven kan pas na je fotoverificatie.',
  inaktiv: 'Dit account is niet meer actief.',
  heute: 'Vandaag',
  gestern: 'Gisteren',
  bevor: 'Voordat jullie afspreken',
  uebersetzen: 'Vertalen',
}
