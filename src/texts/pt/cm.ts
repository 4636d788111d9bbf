/*
 * Labels the Portuguese choices for more emojis, photo and video.
 */
import type { Uebersetzung } from '../de'

export const cm: Uebersetzung['cm'] = {
  mehr_emojis: 'Mais emojis',
  foto: 'Foto',
  video: 'Vídeo',
}
