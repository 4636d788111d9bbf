/*
 * Labels the Portuguese action that opens a profile photo.
 */
import type { Uebersetzung } from '../de'

export const ko: Uebersetzung['ko'] = {
  schnell_titel: 'Ver foto de perfil',
}
