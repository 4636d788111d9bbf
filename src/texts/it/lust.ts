import type { Uebersetzung } from '../de'

export const lust: Uebersetzung['lust'] = {
  treffen: 'Vediamoci',
  kaffee: 'Caffè o qualcosa da mangiare',
  ausgang: 'Concerto o uscita',
  sport: 'Sport o escursione',
  reise: 'Compagnia di viaggio',
  chat: 'Belle chiacchierate',
  freundschaft: 'Aperto alle amicizie',
  fest: 'Qualcosa di serio',
}
