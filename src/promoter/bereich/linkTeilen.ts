import { teilen } from '@/platform/teilen/teilen'
import { angabe, t } from '@/shell/texte'

/** A share sheet that fails or is put away leaves everything as it was; true where the text was copied instead. */
export const linkTeilen = async (link: string): Promise<boolean> =>
  (await teilen(
    angabe(
      t(
        'pr.wa_text',
        'Schau dir VELUN an — neue Menschen kennenlernen und gemeinsam erleben, aus der Schweiz, jedes Gesicht verifiziert',
      ),
      link,
    ),
  ).catch(() => 'gelassen')) === 'kopiert'
