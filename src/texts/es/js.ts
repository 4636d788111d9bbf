/*
 * Supplies Spanish notes on the profile photo and on AI consent.
 */
import type { Uebersetzung } from '../de'

/**
 * coach_ki and uebersetzen_ki both point to the same profile entry by its quoted name.
 */
export const js: Uebersetzung['js'] = {
  foto_nach_vorn: 'Esta es ahora tu foto de perfil: es la mejor.',
  w_abwarten: 'esperar',
  coach_ki: 'El coach necesita tu consentimiento para la IA: en el perfil, en «Conversación con PIMO».',
  uebersetzen_ki:
    'Para traducir hace falta tu consentimiento para la IA: en el perfil, en «Conversación con PIMO».',
}
