/*
 * Asks Portuguese users who invited them, at sign-up or afterwards, and confirms the answer by
 * name.
 */
import type { Uebersetzung } from '../de'

/**
 * pflicht quotes the label of niemand, so both must change together. ablage_t tells users the
 * clipboard is looked at once, for the invitation code alone; the wording has to match what the
 * app does.
 */
export const ef: Uebersetzung['ef'] = {
  frage: 'Quem te convidou?',
  platz: 'Nome, @nome, código ou telemóvel',
  nichts: 'Ninguém encontrado. Verifica o nome, o @nome, o código ou o número.',
  niemand: 'Ninguém / não sei',
  pflicht: 'Diz-nos por favor quem te convidou — ou toca em «Ninguém / não sei».',
  link_stimmt: 'Convidado por {name} — está certo?',
  nein_anderer: 'Não, outra pessoa',
  doch: 'Afinal {name}',
  gewaehlt: 'Convidado por {name}',
  aendern: 'alterar',
  ablage: 'Foste convidado?',
  ablage_t:
    'Instalaste a VELUN por um link de convite? Então o teu código de convite está na área de transferência. A VELUN vê uma única vez — só este código, mais nada.',
  nachsehen: 'Ver',
  nein_danke: 'Não, obrigado',
  von: 'Foste convidado por {name}?',
  nachtrag_t:
    'Alguém te convidou para a VELUN? Indica aqui quem foi — assim fazes parte da equipa dessa pessoa.',
  nachtrag_ok: 'Obrigado — ficou registado que foi {name} quem te convidou.',
}
