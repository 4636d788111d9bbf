/*
 * Supplies Portuguese texts for a simple view with larger type and fewer buttons, including the
 * question that offers it.
 */
import type { Uebersetzung } from '../de'

/**
 * schalter_text names the bottom tabs Chats, Ligar and Ajuda, so renaming tab_anrufen or tab_hilfe
 * means changing that sentence too.
 */
export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Ligar',
  tab_hilfe: 'Ajuda (PIMO)',
  gelesen: 'Lida — a pessoa viu a tua mensagem.',
  zugestellt: 'Chegou — ainda não foi lida.',
  gesendet: 'Enviada — ainda não chegou.',
  alle: 'Mostrar todas as funções',
  frage: 'Queres a VELUN na vista simples?',
  frage_text: 'Letra maior, menos botões.',
  frage_spaeter: 'Podes alterar isto na conta quando quiseres.',
  ja: 'Sim, vista simples',
  nein: 'Não, todas as funções',
  titel: 'Vista simples',
  schalter_text: 'Letra maior, menos botões: em baixo só Chats, Ligar e Ajuda.',
  konto: 'A minha conta',
  person: 'Adicionar pessoa',
  person_nummer: 'Adicionar pessoa pelo número de telefone',
  adressbuch: 'Da minha agenda',
  mehr: 'Mais',
  ablehnen_frage: 'Queres mesmo recusar o pedido de {name}?',
  loeschen_frage: 'Queres mesmo eliminar esta mensagem?',
}
