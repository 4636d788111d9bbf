/*
 * Supplies the Portuguese confidentiality notice and its confirmation; details of others are
 * described as visible after confirming.
 */
import type { Uebersetzung } from '../de'

export const launch: Uebersetzung['launch'] = {
  vertraulich_text:
    'O que vês aqui fica aqui: nenhuma ideia, número ou nome passa a terceiros. Só vês os detalhes dos outros depois desta confirmação — alguns só depois de uma ligação. Sem aconselhamento de investimento, sem oferta pública.',
  vertraulich_ok: 'Confirmo a confidencialidade.',
}
