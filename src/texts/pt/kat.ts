/*
 * Names interest categories in Portuguese, from dating to food.
 */
import type { Uebersetzung } from '../de'

/**
 * gesundheit and wellness both begin with 'Bem-estar'; they are separate categories, and the
 * longer label tells them apart.
 */
export const kat: Uebersetzung['kat'] = {
  dating: 'Amor & Parceria',
  freunde: 'Amizade e conversa',
  reisen: 'Viagens e a caminho',
  kultur: 'Sair, cultura e eventos',
  sport: 'Desporto e ar livre',
  spiele: 'Passatempos e criatividade',
  zusammen: 'Família, casais e gerações',
  weitere: 'Mais',
  business: 'Negócios e troca de ideias',
  gesundheit: 'Bem-estar e saúde',
  gesellschaft: 'Sociedade, saber e participação',
  tiere: 'Pessoas e animais',
  essen_trinken: 'Comer e beber',
  wellness: 'Bem-estar',
}
