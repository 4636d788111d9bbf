import type { Storysticker } from '@/media/kreativ/story/typen'

const KARTEN: Record<Storysticker['art'], true> = {
  ort: true,
  frage: true,
  raum: true,
  komm_mit: true,
  umfrage: true,
}

/** Something to tap or to read; all other stickers are part of the picture. */
export const istKarte = (s: { art: string }): s is Storysticker => Object.hasOwn(KARTEN, s.art)
