import type { Uebersetzung } from '../de'

export const fs: Uebersetzung['fs'] = {
  einladen: 'Convidar',
}
