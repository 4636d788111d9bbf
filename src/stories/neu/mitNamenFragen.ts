import { jaNein } from '@/shell/fragen/jaNein'
import { t } from '@/shell/texte'
import type { Publikum } from '../typen'

/** Whether a story may show the member's name to those who know them by an alias. */
export async function mitNamenFragen(publikum?: Publikum): Promise<boolean> {
  return jaNein({
    titel: t('story.anonym_frage', 'Mit deinem Namen teilen?'),
    text: publikum?.startsWith('erlebnis:')
      ? t(
          'story.anonym_event',
          'Bei diesem Event zeigst du deinen Namen nicht. Eine Story zeigt ihn allen, die dabei sind.',
        )
      : t(
          'story.anonym_text',
          'In diesem Raum bist du anonym. Eine Story zeigt dort deinen Namen und dein Profil.',
        ),
    ja: t('story.anonym_ja', 'Mit Namen teilen'),
  })
}
