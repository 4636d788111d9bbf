/*
 * Hindi labels for adding more emojis, a photo or a video.
 */
import type { Uebersetzung } from '../de'

export const cm: Uebersetzung['cm'] = {
  mehr_emojis: 'और इमोजी',
  foto: 'फ़ोटो',
  video: 'वीडियो',
}
