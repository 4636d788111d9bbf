import type { Uebersetzung } from '../de'

export const chat: Uebersetzung['chat'] = {
  beendet: 'Ta znajomość jest zakończona.',
  erst_verif: 'Pisać możesz dopiero po weryfikacji zdjęcia.',
  inaktiv: 'To konto nie jest już aktywne.',
  heute: 'Dzisiaj',
  gestern: 'Wczoraj',
  bevor: 'Zanim się spotkacie',
  uebersetzen: 'Przetłumacz',
}
