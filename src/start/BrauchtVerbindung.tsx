import { Hinweis } from '@/shell/kit/Hinweis'
import { t } from '@/shell/texte'

/** Whoever waits so long has no line, whatever the browser believes. */
export const LANGE_S = 5

export const BrauchtVerbindung = () => (
  <Hinweis
    text={t(
      'app.seite_kommt',
      'Diese Seite braucht noch Verbindung. Sie erscheint von selbst, sobald du online bist.',
    )}
  />
)
