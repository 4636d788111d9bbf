/*
 * Supplies French notes on the profile photo and on AI consent.
 */
import type { Uebersetzung } from '../de'

/**
 * coach_ki and uebersetzen_ki both point to the same profile entry by its quoted name.
 */
export const js: Uebersetzung['js'] = {
  foto_nach_vorn: "Cette photo est maintenant ta photo de profil — c'est la meilleure.",
  w_abwarten: 'attendre',
  coach_ki: "Le coach a besoin de ton accord pour l'IA — dans le profil, sous «Conversation avec PIMO».",
  uebersetzen_ki:
    "Pour traduire, il faut ton accord pour l'IA — dans le profil, sous «Conversation avec PIMO».",
}
