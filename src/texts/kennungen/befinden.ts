/** Ready-made moods that a member's contacts see under the name. */
export const BEFINDEN = [
  'verfuegbar',
  'beschaeftigt',
  'unterwegs',
  'meeting',
  'arbeit',
  'sport',
  'akku',
  'schlafe',
  'ferien',
  'krank',
] as const

export type Befinden = (typeof BEFINDEN)[number]
