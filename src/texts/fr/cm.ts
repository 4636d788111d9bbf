/*
 * Labels photo, video and more emojis in French.
 */
import type { Uebersetzung } from '../de'

export const cm: Uebersetzung['cm'] = {
  mehr_emojis: "Plus d'emojis",
  foto: 'Photo',
  video: 'Vidéo',
}
