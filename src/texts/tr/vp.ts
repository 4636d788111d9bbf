/*
 * Turkish pitch for the full profile, reassuring that chats and friends stay.
 */
import type { Uebersetzung } from '../de'

export const vp: Uebersetzung['vp'] = {
  text: 'Tam VELUN profiliyle yeni insanlarla tanışırsın: öneriler, odalar, etkinlikler, PIMO. Sohbetlerin ve arkadaşların olduğu gibi kalır.',
}
