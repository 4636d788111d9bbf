/*
 * Promotes the full profile in Spanish while assuring that chats stay.
 */
import type { Uebersetzung } from '../de'

export const vp: Uebersetzung['vp'] = {
  text: 'Con el perfil completo de VELUN conoces a gente nueva: sugerencias, salas, eventos, PIMO. Tus chats y tus amigos siguen como están.',
}
