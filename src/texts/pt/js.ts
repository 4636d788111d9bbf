/*
 * Supplies Portuguese notices for photo order and missing AI consent.
 */
import type { Uebersetzung } from '../de'

/**
 * coach_ki and uebersetzen_ki quote the same profile section name, so renaming it affects both.
 */
export const js: Uebersetzung['js'] = {
  foto_nach_vorn: 'Esta é agora a tua foto de perfil — é a melhor.',
  w_abwarten: 'esperar',
  coach_ki: 'O coach precisa do teu consentimento para a IA — no perfil, em «Conversa com PIMO».',
  uebersetzen_ki:
    'Para traduzir é preciso o teu consentimento para a IA — no perfil, em «Conversa com PIMO».',
}
