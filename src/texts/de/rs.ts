import type { KRISENLINIEN } from '../kennungen/raumschutz'
import type { MitZeilen } from './mitZeilen'

export const rs = {
  krise_ambulanz: 'Ambulanz',
  krise_dargebotene_hand: 'Die Dargebotene Hand',
  krise_jugend: 'Jugendliche',
  krise_notruf: 'Notruf',
  krise_telefonseelsorge: 'Telefonseelsorge',
} satisfies MitZeilen<`krise_${(typeof KRISENLINIEN)[number]}`>
