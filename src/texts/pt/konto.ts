/*
 * Supplies Portuguese labels for the account page.
 */
import type { Uebersetzung } from '../de'

/**
 * The z_ entries name terms and kinds of data use, such as biometrics, location and health data.
 */
export const konto: Uebersetzung['konto'] = {
  z_agb: 'Condições e privacidade',
  z_sensibel: 'Campos sensíveis do perfil',
  z_biometrie: 'Verificação por selfie (biometria)',
  z_standort: 'Localização',
  z_marketing: 'E-mails publicitários',
  z_kontakte: 'Comparação de contactos (app)',
  z_gesundheit: 'Dados de saúde (sala Saúde)',
  z_geschuetzt_bilder: 'Verificação de imagens por IA na área protegida',
  logout: 'Terminar sessão',
  titel: 'A minha conta',
}
