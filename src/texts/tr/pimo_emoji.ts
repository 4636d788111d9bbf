/*
 * Supplies Turkish names for a set of emoji, keyed by mood or gesture.
 */
import type { Uebersetzung } from '../de'

export const pimo_emoji: Uebersetzung['pimo_emoji'] = {
  hallo: 'Merhaba',
  verliebt: 'Âşık',
  kuss: 'Öpücük',
  lachen: 'Gülme',
  frech: 'Yaramaz',
  liebe: 'Aşk',
  muede: 'Yorgun',
  daumen: 'Başparmak yukarı',
  wow: 'Vay',
  traurig: 'Üzgün',
  party: 'Parti',
  danke: 'Teşekkürler',
}
