/*
 * Describes in Polish what the full profile adds to chats.
 */
import type { Uebersetzung } from '../de'

export const vp: Uebersetzung['vp'] = {
  text: 'Z pełnym profilem VELUN poznasz nowych ludzi: propozycje, pokoje, wydarzenia, PIMO. Twoje czaty i znajomi zostają bez zmian.',
}
