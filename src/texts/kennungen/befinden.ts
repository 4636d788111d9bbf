/** Ready-made moods that a member's contacts see under the name, with their German texts. */
export const BEFINDEN_VORGABE = {
  verfuegbar: 'Verfügbar',
  beschaeftigt: 'Beschäftigt',
  unterwegs: 'Unterwegs',
  meeting: 'Im Meeting',
  arbeit: 'Bei der Arbeit',
  sport: 'Beim Sport',
  akku: 'Akku fast leer',
  schlafe: 'Schlafe',
  ferien: 'Im Urlaub',
  krank: 'Krank',
}
