import type { Uebersetzung } from '../de'

export const vp: Uebersetzung['vp'] = {
  text: 'Met het volledige VELUN-profiel leer je nieuwe mensen kennen: suggesties, ruimtes, events, PIMO. Je chats en vrienden blijven zoals ze zijn.',
}
