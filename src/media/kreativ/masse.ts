import { adresse } from '@/shell/daten/adresse'
import { geschrieben } from '@/shell/schreibweise/zeit'
import type { Kreativ } from './typen'

/** The picture of a sticker, which is the same for everybody: no sign-in goes along. */
export function stickerQuelle({ alle }: Kreativ, id: string): { uri: string } | undefined {
  const sticker = alle.sticker[id]
  return sticker && { uri: adresse(sticker.bild) }
}

const INFOS: Record<string, Intl.DateTimeFormatOptions> = {
  uhr: { hour: '2-digit', minute: '2-digit' },
  datum: { day: 'numeric', month: 'long', year: 'numeric' },
  wochentag: { weekday: 'long' },
}

/** What an info sticker tells of a moment: "uhr", "datum" or "wochentag". */
export const infoText = (art: string, jetzt = new Date()): string =>
  INFOS[art] ? geschrieben(jetzt.toISOString(), INFOS[art]) : ''

/** The look so many places on; both ends lead round. */
export function lookNachbar(looks: readonly string[], jetzt: string, schritt: number): string {
  const alle = looks.includes('original') ? looks : ['original', ...looks]
  const stelle = Math.max(0, alle.indexOf(jetzt || 'original'))
  return alle.at((stelle + schritt) % alle.length) ?? 'original'
}
