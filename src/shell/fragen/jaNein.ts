import { t } from '../texte'
import { fragen } from './frage'

interface Angaben {
  titel: string
  text?: string
  /** Stands on the button that agrees. */
  ja: string
  nein?: string
  /** What it does can't be taken back. */
  gefahr?: boolean
}

/** Asks whether to go on; whoever closes the question says no. */
export async function jaNein({ titel, text, ja, nein, gefahr }: Angaben): Promise<boolean> {
  const antwort = await fragen({
    titel,
    text,
    knoepfe: [
      { wahl: 'ja', titel: ja, ...(gefahr && { art: 'gefahr' }) },
      { wahl: 'nein', titel: nein ?? t('g.abbrechen', 'Abbrechen'), art: 'leise' },
    ],
  })
  return antwort?.wahl === 'ja'
}
