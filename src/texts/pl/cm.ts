import type { Uebersetzung } from '../de'

export const cm: Uebersetzung['cm'] = {
  mehr_emojis: 'Więcej emoji',
  foto: 'Zdjęcie',
  video: 'Wideo',
}
