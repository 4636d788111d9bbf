/*
 * Describes in Portuguese what the full profile adds to chats.
 */
import type { Uebersetzung } from '../de'

export const vp: Uebersetzung['vp'] = {
  text: 'Com o perfil VELUN completo conheces pessoas novas: sugestões, salas, eventos, PIMO. Os teus chats e amigos ficam como estão.',
}
