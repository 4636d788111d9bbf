/*
 * Supplies three short Turkish labels for emoji, photo and video.
 */
import type { Uebersetzung } from '../de'

export const cm: Uebersetzung['cm'] = {
  mehr_emojis: 'Daha fazla emoji',
  foto: 'Fotoğraf',
  video: 'Video',
}
