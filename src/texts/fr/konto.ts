/*
 * Labels the French account area.
 */
import type { Uebersetzung } from '../de'

/**
 * The z_ entries name terms, kinds of data and checks; z_gesundheit refers to the same health
 * space as the consent in ges.
 */
export const konto: Uebersetzung['konto'] = {
  z_agb: 'CG & protection des données',
  z_sensibel: 'Champs sensibles du profil',
  z_biometrie: 'Vérification par selfie (biométrie)',
  z_standort: 'Position',
  z_marketing: 'E-mails publicitaires',
  z_kontakte: 'Comparaison des contacts (app)',
  z_gesundheit: 'Données de santé (espace Santé)',
  z_geschuetzt_bilder: "Contrôle des images par IA dans l'espace protégé",
  logout: 'Se déconnecter',
  titel: 'Mon compte',
}
