import { t } from '../texte'
import { fragen } from './frage'

/** Asks before something that can't be taken back; `ja` stands on the button that does it. */
export async function bestaetigen(titel: string, ja: string, text?: string): Promise<boolean> {
  const antwort = await fragen({
    titel,
    text,
    knoepfe: [
      { wahl: 'ja', titel: ja, art: 'gefahr' },
      { wahl: 'nein', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
    ],
  })
  return antwort?.wahl === 'ja'
}
