/*
 * Supplies the Portuguese medical disclaimer and the consent text for health data.
 */
import type { Uebersetzung } from '../de'

/**
 * einwilligung states what users agree to, including encryption, no advertising and no AI, so
 * rewording it changes the consent itself.
 */
export const ges: Uebersetzung['ges'] = {
  hinweis:
    'A VELUN não substitui o conselho de um médico. Em caso de emergência: Suíça 144 (emergência), 143 (Die Dargebotene Hand, apoio para todos), 147 (crianças e jovens) · Alemanha 112, 0800 111 0 111 (apoio por telefone) · Áustria 144, 142 (apoio por telefone).',
  einwilligung:
    'Aceito expressamente que a VELUN guarde de forma cifrada os meus dados nesta sala (dados de saúde) e os use apenas para sugestões na sala «Saúde» — nunca para publicidade, nunca para uma IA, nunca em cartões fora dela. Revogável na conta.',
}
