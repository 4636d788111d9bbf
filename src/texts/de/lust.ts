import type { Lust } from '../kennungen/lust'
import type { MitZeilen } from './mitZeilen'

export const lust = {
  treffen: 'Lass uns treffen',
  kaffee: 'Kaffee oder Essen',
  ausgang: 'Konzert oder Ausgehen',
  sport: 'Sport oder Wandern',
  reise: 'Reisebegleitung',
  chat: 'Nette Chats',
  freundschaft: 'Offen für Freundschaften',
  fest: 'Etwas Festes',
} satisfies MitZeilen<Lust>
