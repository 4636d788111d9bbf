import type { Lauf } from '@/platform/bewegung/Bewegt'
import { eintrag } from '@/shell/eintrag'
import { t } from '@/shell/texte'

/** The avatar's movements: text key and label. */
const BEWEGUNG_TEXT: Readonly<Record<string, readonly [schluessel: string, text: string]>> = {
  huepfen: ['cst.b_huepfen', 'Hüpfen'],
  winken: ['cst.b_winken', 'Winken'],
  herz: ['cst.b_herz', 'Herz'],
  drehen: ['cst.b_drehen', 'Drehen'],
  wackeln: ['cst.b_wackeln', 'Wackeln'],
  jubeln: ['cst.b_jubeln', 'Jubeln'],
}

const lauf = (spuren: Lauf['spuren'], ms = 1100): Lauf => ({ ms, weich: true, spuren })

const JUBELN = lauf({
  translateY: { bei: [0, 0.35, 0.7, 1], wert: [0, -18, 0, 0] },
  rotate: { bei: [0, 0.35, 0.7, 1], wert: [0, -6, 6, 0] },
})

const LAEUFE: Readonly<Record<string, Lauf>> = {
  huepfen: lauf({
    translateY: { bei: [0, 0.5, 1], wert: [0, -16, 0] },
    scaleY: { bei: [0, 0.45, 0.5, 0.9, 1], wert: [1, 1.04, 1, 0.94, 1] },
  }),
  winken: lauf({ rotate: { bei: [0, 0.25, 0.75, 1], wert: [0, -12, 12, 0] } }),
  herz: lauf({ scale: { bei: [0, 0.3, 0.5, 1], wert: [1, 1.08, 1, 1] } }),
  drehen: lauf({ rotateY: { bei: [0, 1], wert: [0, 360] } }, 1600),
  wackeln: lauf({ translateX: { bei: [0, 0.15, 0.3, 0.45, 0.6, 1], wert: [0, -8, 8, -6, 4, 0] } }),
  jubeln: JUBELN,
}

const ZEICHEN: Readonly<Record<string, string>> = { herz: '❤️', jubeln: '✨' }

export const ZEICHEN_LAUF = lauf({
  translateY: { bei: [0, 1], wert: [10, -20] },
  opacity: { bei: [0, 0.5, 1], wert: [0, 1, 0] },
})

/** A movement that this version doesn't know yet cheers. */
export const laufVon = (bewegung: string): Lauf => eintrag(LAEUFE, bewegung) ?? JUBELN

/** What rises beside the avatar while it moves so. */
export const zeichenVon = (bewegung: string): string | undefined => eintrag(ZEICHEN, bewegung)

/** The movement's label; `sonst` for one that this version doesn't know yet. */
export function bewegungName(bewegung: string, sonst: string): string {
  const text = eintrag(BEWEGUNG_TEXT, bewegung)
  return text ? t(...text) : sonst
}
