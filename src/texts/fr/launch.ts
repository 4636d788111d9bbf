/*
 * Holds the French confidentiality statement and the sentence that confirms it.
 */
import type { Uebersetzung } from '../de'

/**
 * vertraulich_ok agrees to what vertraulich_text says, so keep their meaning aligned.
 */
export const launch: Uebersetzung['launch'] = {
  vertraulich_text:
    "Ce que tu vois ici reste ici : aucune idée, aucun chiffre, aucun nom n'est transmis à des tiers. Tu ne vois les détails des autres qu'après cette confirmation — certains seulement après une connexion. Ni conseil en placement ni offre publique.",
  vertraulich_ok: 'Je confirme la confidentialité.',
}
