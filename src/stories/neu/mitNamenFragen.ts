import { jaNein } from '@/shell/fragen/jaNein'
import { t } from '@/shell/texte'
import type { Publikum } from '../typen'
import type { Entwurf } from './entwurf'

/** Where stories would show a name that the member keeps to themselves: among those who see them, and at an outing. */
export function verraet({ teile }: Entwurf, fuer: Publikum, anonym: readonly Publikum[]): Publikum[] {
  const mit = teile.flatMap(({ sticker }) =>
    sticker.flatMap((s) => (s.art === 'komm_mit' ? (`erlebnis:${s.erlebnis_id}` as const) : [])),
  )
  return [...new Set([fuer, ...mit])].filter((eines) => anonym.includes(eines))
}

/** Whether a story may show the member's name to those who know them by an alias. */
export async function mitNamenFragen(publikum: Publikum): Promise<boolean> {
  return jaNein({
    titel: t('story.anonym_frage', 'Mit deinem Namen teilen?'),
    text: publikum.startsWith('erlebnis:')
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
