import type { Uebersetzung } from '../de'

export const cm: Uebersetzung['cm'] = {
  mehr_emojis: 'Más emojis',
  foto: 'Foto',
  video: 'Vídeo',
}
