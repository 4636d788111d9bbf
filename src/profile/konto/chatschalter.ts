import type { ProfilDaten } from '../typen'

/** How each reads before the member has touched it. */
const VORGABE = {
  link_vorschau: true,
  read_receipts: false,
  tippt_zeigen: true,
  online_zeigen: true,
  gemeinsame_freunde_zeigen: true,
  geburtstag_freunden: false,
  zodiac_visible: false,
} as const

export type Chatschalter = keyof typeof VORGABE

export const schalterAn = (profil: ProfilDaten | undefined, feld: Chatschalter): boolean =>
  Boolean(profil && (profil[feld] ?? VORGABE[feld]))
