import type { HAEUFIGKEITEN } from '../kennungen/profilauswahl'

export const oft = {
  mehrmals_woche: 'Mehrmals pro Woche',
  woechentlich: 'Etwa einmal pro Woche',
  ab_und_zu: 'Ab und zu',
} satisfies Record<(typeof HAEUFIGKEITEN)[number], string>
