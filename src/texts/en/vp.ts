import type { Uebersetzung } from '../de'

export const vp: Uebersetzung['vp'] = {
  text: 'With the full VELUN profile you meet new people: suggestions, rooms, events, PIMO. Your chats and friends stay as they are.',
}
