import type { Uebersetzung } from '../de'

export const rm: Uebersetzung['rm'] = {
  art_erotik: 'Erotische avonturen',
  art_gesundheit: "Vergelijkbare gezondheidsthema's",
}
