import type { Uebersetzung } from '../de'

export const lust: Uebersetzung['lust'] = {
  treffen: 'Laten we afspreken',
  kaffee: 'Koffie of eten',
  ausgang: 'Concert of uitgaan',
  sport: 'Sporten of wandelen',
  reise: 'Reisgezelschap',
  chat: 'Leuke chats',
  freundschaft: 'Open voor vriendschappen',
  fest: 'Iets vasts',
}
