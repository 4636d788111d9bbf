import type { Themenraum } from '../typen'

/** What a member says yes to before they are in a topic. */
export type Zusage = 'hinweis_ok' | 'volljaehrig_ok' | 'gesundheit_ok' | 'vertraulich_ok'

/** What this topic asks for; most ask for nothing. */
export const zusagenFuer = ({
  warn,
  schutz,
  regeln,
}: Pick<Themenraum, 'warn' | 'schutz' | 'regeln'>): Zusage[] => [
  ...(warn || regeln ? (['hinweis_ok'] as const) : []),
  ...(warn ? (['volljaehrig_ok'] as const) : []),
  ...(schutz === 'gesundheit' ? (['gesundheit_ok'] as const) : []),
  ...(schutz === 'vertraulich' ? (['vertraulich_ok'] as const) : []),
]
