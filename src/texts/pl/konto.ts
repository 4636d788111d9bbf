import type { Uebersetzung } from '../de'

export const konto: Uebersetzung['konto'] = {
  z_agb: 'Regulamin i prywatność',
  z_sensibel: 'Wrażliwe pola profilu',
  z_biometrie: 'Weryfikacja selfie (biometria)',
  z_standort: 'Lokalizacja',
  z_marketing: 'Maile reklamowe',
  z_kontakte: 'Porównanie kontaktów (aplikacja)',
  z_gesundheit: 'Dane o zdrowiu (pokój Zdrowie)',
  z_geschuetzt_bilder: 'Kontrola zdjęć przez AI w strefie chronionej',
  logout: 'Wyloguj się',
  titel: 'Moje konto',
}
