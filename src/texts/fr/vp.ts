/*
 * One French text on what the complete profile adds to chats and friends.
 */
import type { Uebersetzung } from '../de'

export const vp: Uebersetzung['vp'] = {
  text: 'Avec le profil VELUN complet, tu rencontres de nouvelles personnes : suggestions, espaces, événements, PIMO. Tes discussions et tes amis restent comme ils sont.',
}
