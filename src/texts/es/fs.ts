/*
 * Gives the Spanish invitation and greeting texts.
 */
import type { Uebersetzung } from '../de'

/**
 * In hallo_einlader {name} is the inviter, in hallo_eingeladen the newcomer.
 */
export const fs: Uebersetzung['fs'] = {
  einladen: 'Invitar',
  hallo_einlader: '👋 {name} te ha invitado',
  hallo_eingeladen: 'Novedad: {name} ha llegado gracias a ti',
  hallo_sagen: 'Saludar',
}
