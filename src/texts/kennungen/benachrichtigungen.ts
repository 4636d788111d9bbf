/** The kinds of push notification that a member can switch. */
export const KATEGORIEN = [
  'match',
  'nachricht',
  'anruf',
  'vorschau',
  'tagesauswahl',
  'raum_chat',
  'erlebnis',
  'story',
  'promoter',
  'snap',
  'aktion',
  'gruppe',
  'anfrage',
  'reaktion',
  'ton',
  'vibration',
] as const

/** Kinds that only some accounts get; they show when the back end lists them. */
export const WEITERE_KATEGORIEN = ['meeting', 'buchung', 'pimo_monat'] as const
