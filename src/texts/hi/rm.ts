/*
 * Hindi names for two kinds of room: erotic and health.
 */
import type { Uebersetzung } from '../de'

export const rm: Uebersetzung['rm'] = {
  art_erotik: 'कामुक रोमांच',
  art_gesundheit: 'मिलते-जुलते स्वास्थ्य विषय',
}
