export const konto = {
  z_agb: 'AGB & Datenschutz',
  z_sensibel: 'Sensible Profilfelder',
  z_biometrie: 'Selfie-Verifikation (Biometrie)',
  z_standort: 'Standort',
  z_marketing: 'Marketing-Mails',
  z_kontakte: 'Kontakt-Abgleich (App)',
  z_gesundheit: 'Gesundheitsangaben (Raum Gesundheit)',
  z_geschuetzt_bilder: 'KI-Bildprüfung im geschützten Bereich',
  logout: 'Abmelden',
  titel: 'Mein Konto',
}
