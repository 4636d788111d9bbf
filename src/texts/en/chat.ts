import type { Uebersetzung } from '../de'

export const chat: Uebersetzung['chat'] = {
  beendet: 'This connection has ended.',
  erst_verif: 'You can write once your photo verification is done.',
  inaktiv: 'This account is no longer active.',
  heute: 'Today',
  gestern: 'Yesterday',
  bevor: 'Before you meet',
  uebersetzen: 'Translate',
}
