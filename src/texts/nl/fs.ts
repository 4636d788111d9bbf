import type { Uebersetzung } from '../de'

export const fs: Uebersetzung['fs'] = {
  einladen: 'Uitnodigen',
  hallo_einlader: '👋 {name} heeft je uitgenodigd',
  hallo_eingeladen: 'Nieuw: {name} is via jou gekomen',
  hallo_sagen: 'Hallo zeggen',
}
