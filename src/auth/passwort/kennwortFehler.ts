import { t } from '@/shell/texte'
import { KENNWORT_MIN } from '../grenzen'

/** What is wrong with a new password, typed twice; empty when nothing is. */
export function kennwortFehler(neues: string, nochmals: string): string {
  if (neues.length < KENNWORT_MIN) {
    return t('ui.pw_kurz', 'Das Passwort braucht mindestens {n} Zeichen.', { n: KENNWORT_MIN })
  }
  return neues === nochmals ? '' : t('ui.pw_ungleich', 'Die beiden Passwörter sind nicht gleich.')
}
