import type { Uebersetzung } from '../de'

export const na: Uebersetzung['na'] = {
  anfrage_text: '{name} chce do ciebie napisać',
  nur_name: 'Dopóki nie przyjmiesz prośby, widzicie tylko swoje imiona i zdjęcia.',
  annehmen: 'Przyjmij · do kontaktów',
  ignorieren: 'Ignoruj',
  nicht_kontakt: 'Nie ma w twoich kontaktach',
  gemeinsam_1: '1 wspólny kontakt',
  gemeinsam_n: 'Wspólne kontakty: {n}',
  blockiert_ok: 'Zablokowano. {name} nie może już do ciebie pisać.',
  label: 'Prośba o wiadomość',
}
