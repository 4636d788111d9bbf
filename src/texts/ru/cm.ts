/*
 * Supplies three short Russian labels for emoji, photo and video.
 */
import type { Uebersetzung } from '../de'

export const cm: Uebersetzung['cm'] = {
  mehr_emojis: 'Больше эмодзи',
  foto: 'Фото',
  video: 'Видео',
}
