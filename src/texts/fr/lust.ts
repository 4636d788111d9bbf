/*
 * Words in French what someone feels like doing or looking for.
 */
import type { Uebersetzung } from '../de'

/**
 * The text under fest means something serious, not a party.
 */
export const lust: Uebersetzung['lust'] = {
  treffen: 'Voyons-nous',
  kaffee: 'Un café ou un repas',
  ausgang: 'Un concert ou une sortie',
  sport: 'Du sport ou une randonnée',
  reise: 'De la compagnie en voyage',
  chat: 'Des discussions sympas',
  freundschaft: 'Ouvert aux amitiés',
  fest: 'Quelque chose de sérieux',
}
