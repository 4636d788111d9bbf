import type { Uebersetzung } from '../de'

export const lust: Uebersetzung['lust'] = {
  treffen: "Let's meet up",
  kaffee: 'Coffee or a meal',
  ausgang: 'A concert or a night out',
  sport: 'Sport or a hike',
  reise: 'Travel company',
  chat: 'Nice chats',
  freundschaft: 'Open to friendships',
  fest: 'Something steady',
}
