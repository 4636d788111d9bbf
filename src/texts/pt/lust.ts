/*
 * Names in Portuguese what somebody feels like doing, from coffee or travel to something serious.
 */
import type { Uebersetzung } from '../de'

export const lust: Uebersetzung['lust'] = {
  treffen: 'Vamos encontrar-nos',
  kaffee: 'Café ou comida',
  ausgang: 'Concerto ou sair à noite',
  sport: 'Desporto ou caminhada',
  reise: 'Companhia de viagem',
  chat: 'Boas conversas',
  freundschaft: 'Com vontade de amizades',
  fest: 'Algo sério',
}
