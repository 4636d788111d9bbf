import type { Uebersetzung } from '../de'

export const ef: Uebersetzung['ef'] = {
  ablage: 'Foste convidado?',
  ablage_t:
    'Instalaste a VELUN por um link de convite? Então o teu código de convite está na área de transferência. A VELUN vê uma única vez — só este código, mais nada.',
  aendern: 'alterar',
  doch: 'Afinal {name}',
  frage: 'Quem te convidou?',
  gewaehlt: 'Convidado por {name}',
  link_stimmt: 'Convidado por {name} — está certo?',
  nachsehen: 'Ver',
  nein_anderer: 'Não, outra pessoa',
  nein_danke: 'Não, obrigado',
  nichts: 'Ninguém encontrado. Verifica o nome, o @nome, o código ou o número.',
  niemand: 'Ninguém / não sei',
  pflicht: 'Diz-nos por favor quem te convidou — ou toca em «Ninguém / não sei».',
  platz: 'Nome, @nome, código ou número de telemóvel',
  von: 'Foste convidado por {name}?',
}
