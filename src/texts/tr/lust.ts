/*
 * Supplies Turkish answers for what someone is in the mood for, from coffee to something serious.
 */
import type { Uebersetzung } from '../de'

export const lust: Uebersetzung['lust'] = {
  treffen: 'Hadi buluşalım',
  kaffee: 'Kahve ya da yemek',
  ausgang: 'Konser ya da dışarı çıkmak',
  sport: 'Spor ya da yürüyüş',
  reise: 'Yol arkadaşlığı',
  chat: 'Hoş sohbetler',
  freundschaft: 'Arkadaşlıklara açığım',
  fest: 'Ciddi bir şey',
}
