/*
 * Words in Spanish what someone feels like doing or looking for.
 */
import type { Uebersetzung } from '../de'

/**
 * The text under fest means something serious, not a party.
 */
export const lust: Uebersetzung['lust'] = {
  treffen: 'Quedemos',
  kaffee: 'Café o algo de comer',
  ausgang: 'Concierto o salir',
  sport: 'Deporte o senderismo',
  reise: 'Compañía de viaje',
  chat: 'Charlas agradables',
  freundschaft: 'Con ganas de amistades',
  fest: 'Algo serio',
}
