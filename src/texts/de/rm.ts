import type { PRIVATES } from '../kennungen/raumschutz'
import type { MitZeilen } from './mitZeilen'

export const rm = {
  art_erotik: 'Erotische Abenteuer',
  art_gesundheit: 'Ähnliche Gesundheits-Themen',
} satisfies MitZeilen<`art_${(typeof PRIVATES)[number]}`>
