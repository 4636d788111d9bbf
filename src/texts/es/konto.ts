/*
 * Labels the Spanish account area.
 */
import type { Uebersetzung } from '../de'

/**
 * The z_ entries name terms, kinds of data and checks; z_gesundheit refers to the same health room
 * as the consent in ges.
 */
export const konto: Uebersetzung['konto'] = {
  z_agb: 'Condiciones y privacidad',
  z_sensibel: 'Campos sensibles del perfil',
  z_biometrie: 'Verificación por selfie (biometría)',
  z_standort: 'Ubicación',
  z_marketing: 'Correos publicitarios',
  z_kontakte: 'Comparación de contactos (app)',
  z_gesundheit: 'Datos de salud (sala Salud)',
  z_geschuetzt_bilder: 'Revisión de imágenes con IA en la zona protegida',
  logout: 'Cerrar sesión',
  titel: 'Mi cuenta',
}
