import { jaNein } from '@/shell/fragen/jaNein'
import { t } from '@/shell/texte'

/** Whether a story may show the member's name in a room that knows them by an alias. */
export async function mitNamenFragen(): Promise<boolean> {
  return jaNein({
    titel: t('story.anonym_frage', 'Mit deinem Namen teilen?'),
    text: t(
      'story.anonym_text',
      'In diesem Raum bist du anonym. Eine Story zeigt dort deinen Namen und dein Profil.',
    ),
    ja: t('story.anonym_ja', 'Mit Namen teilen'),
  })
}
