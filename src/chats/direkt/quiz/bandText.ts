import { t } from '@/shell/texte'
import type { ChatQuiz } from './typen'

/** What the quiz waits for, or how it went. */
export function bandText({ ergebnis, meine, gestartet_von_mir }: ChatQuiz, name: string): string {
  if (ergebnis) {
    const { gleich, von, prozent } = ergebnis
    return t('app.quiz_ergebnis', 'Quiz: {gleich} von {von} gleich ({prozent} %)', { gleich, von, prozent })
  }
  if (meine) return t('app.quiz_fertig', 'Quiz: du bist fertig — {name} ist dran', { name })
  if (gestartet_von_mir) return t('app.quiz_wartet_dein', 'Dein Quiz wartet auf deine Antworten')
  return t('app.quiz_wartet', 'Quiz von {name} wartet auf deine Antworten', { name })
}
