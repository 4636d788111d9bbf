import type { Uebersetzung } from '../de'

export const cm: Uebersetzung['cm'] = {
  mehr_emojis: 'More emojis',
  foto: 'Photo',
  video: 'Video',
}
