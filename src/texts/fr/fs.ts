/*
 * Gives the French invitation and greeting texts.
 */
import type { Uebersetzung } from '../de'

/**
 * In hallo_einlader {name} is the inviter, in hallo_eingeladen the newcomer.
 */
export const fs: Uebersetzung['fs'] = {
  einladen: 'Inviter',
  hallo_einlader: "👋 {name} t'invite",
  hallo_eingeladen: 'Nouveau : {name} est là grâce à toi',
  hallo_sagen: 'Dire bonjour',
}
