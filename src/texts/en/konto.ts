import type { Uebersetzung } from '../de'

export const konto: Uebersetzung['konto'] = {
  z_agb: 'Terms & privacy',
  z_sensibel: 'Sensitive profile fields',
  z_biometrie: 'Selfie verification (biometrics)',
  z_standort: 'Location',
  z_marketing: 'Marketing e-mails',
  z_kontakte: 'Contact matching (app)',
  z_gesundheit: 'Health details (Health room)',
  z_geschuetzt_bilder: 'AI picture check in the protected area',
  logout: 'Sign out',
  titel: 'My account',
}
