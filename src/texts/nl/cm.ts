import type { Uebersetzung } from '../de'

export const cm: Uebersetzung['cm'] = {
  mehr_emojis: "Meer emoji's",
  foto: 'Foto',
  video: 'Video',
}
