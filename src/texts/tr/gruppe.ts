/*
 * Supplies Turkish answers on preferred group size, from two people to a crowd.
 */
import type { Uebersetzung } from '../de'

export const gruppe: Uebersetzung['gruppe'] = {
  zu_zweit: 'Baş başa daha iyi',
  kleine_gruppe: 'Küçük grupta severim',
  beides: 'İkisi de, duruma göre',
  egal: 'Fark etmez',
  grosse_runde: 'Kalabalık grupta severim',
}
