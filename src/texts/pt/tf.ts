/*
 * Supplies Portuguese texts for optional deeper questions, including skipping and the closing
 * thanks.
 */
import type { Uebersetzung } from '../de'

/**
 * sicht_matching and sicht_profil are alternatives: the answer serves suggestions alone, or also
 * shows on the profile. text promises at most two questions per visit, so that number must agree
 * with the limit in use.
 */
export const tf: Uebersetzung['tf'] = {
  titel: 'Ir mais fundo',
  text: 'Uma pergunta, se quiseres — saltar não tem problema nenhum. Nunca há mais de duas por visita.',
  ueberspringen: 'Saltar',
  frei_platz: 'Por palavras tuas (opcional, breve)',
  sicht_matching: 'Só para as sugestões',
  sicht_profil: 'Mostrar no meu perfil',
  fertig: 'Profundidade que chegue por hoje — obrigado!',
  gluecklich: 'O que te faz mesmo feliz?',
  wert: 'Um valor de que nunca abdicas?',
  perfekter_tag: 'Como é o teu dia perfeito?',
  tempo: 'A que ritmo gostas de conhecer alguém?',
  zuneigung: 'Como preferes mostrar carinho?',
  liebe: 'O que significa o amor para ti?',
  schlecht: 'De que precisas quando não estás bem?',
  gelernt: 'O que aprendeste com relações anteriores?',
  zeit_zweit: 'Quanto tempo a dois — e quanto para ti?',
  treue: 'O que é importante para ti na fidelidade?',
  sonntag_zweit: 'Como imaginas um domingo normal a dois?',
  fuenf_jahre: 'Onde te vês daqui a cinco anos?',
  familie_freunde: 'Família e amigos — que papel devem ter?',
}
