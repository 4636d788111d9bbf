import { t } from '@/shell/texte'
import type { Inhalt } from './Inhalt'

export const empfehlung: Inhalt = {
  in: (traeger) => Boolean(traeger.empfehlung),
  worte: () => `💞 ${t('gc.empf_titel', 'Ich kenne jemanden für dich')}`,
}
