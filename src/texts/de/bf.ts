import type { Befinden } from '../kennungen/befinden'

export const bf = {
  v_verfuegbar: 'Verfügbar',
  v_beschaeftigt: 'Beschäftigt',
  v_unterwegs: 'Unterwegs',
  v_meeting: 'Im Meeting',
  v_arbeit: 'Bei der Arbeit',
  v_sport: 'Beim Sport',
  v_akku: 'Akku fast leer',
  v_schlafe: 'Schlafe',
  v_ferien: 'Im Urlaub',
  v_krank: 'Krank',
} satisfies Record<`v_${Befinden}`, string>
