import type { Uebersetzung } from '../de'

export const fs: Uebersetzung['fs'] = {
  einladen: 'Invite',
  hallo_einlader: '👋 {name} invited you',
  hallo_eingeladen: 'New: {name} joined through you',
  hallo_sagen: 'Say hello',
}
