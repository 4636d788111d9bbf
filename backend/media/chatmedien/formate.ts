import type { Medium } from '../../../src/media/typen'

/** How the media of chats are stored. */
export const FORMATE: Record<Medium['art'], { typ: string; endung: string }> = {
  foto: { typ: 'image/jpeg', endung: 'jpg' },
  video: { typ: 'video/mp4', endung: 'mp4' },
  sprache: { typ: 'audio/mpeg', endung: 'mp3' },
}
