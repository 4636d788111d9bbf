import type { Saison } from '../../../src/media/kreativ/typen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'

const EMOJIS = {
  schneemann: '⛄',
  flocke: '❄️',
  kerze: '🕯',
  tulpe: '🌷',
  hase: '🐇',
  schmetterling: '🦋',
  see: '🏖',
  glace: '🍦',
  melone: '🍉',
  blatt: '🍂',
  kuerbis: '🎃',
  pilz: '🍄',
}

/** The season of this moment. */
export function saison(): Saison {
  const heute = new Date(jetzt())
  // December begins the winter.
  const monat = (heute.getUTCMonth() + 1) % 12
  const viertel = Math.floor(monat / 3)
  const [schluessel, gruss, a, b] = [
    ['winter', t('saison.winter', 'Schöne Wintertage!'), '#9ad0ff', '#5b7fff'],
    ['fruehling', t('saison.fruehling', 'Frühlingsgrüsse!'), '#ffb3d1', '#7bd88f'],
    ['sommer', t('saison.sommer', 'Sommergrüsse!'), '#ffc857', '#ff7a59'],
    ['herbst', t('saison.herbst', 'Goldener Herbst!'), '#e08e45', '#a8432f'],
  ][viertel] as [string, string, string, string]
  const ende = new Date(Date.UTC(heute.getUTCFullYear(), heute.getUTCMonth() + 3 - (monat % 3), 0))
  return {
    an: true,
    schluessel,
    bis: ende.toISOString().slice(0, 10),
    quelle: 'kalender',
    sticker: Object.keys(EMOJIS).slice(viertel * 3, viertel * 3 + 3),
    gruss,
    sticker_emoji: EMOJIS,
    farben: { a, b },
  }
}
