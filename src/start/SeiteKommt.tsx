import { Hinweis } from '@/shell/kit/Hinweis'
import { Seite } from '@/shell/kit/seite/Seite'
import { Umrisse } from '@/shell/kit/seite/Umrisse'
import { t } from '@/shell/texte'
import { useNach } from '@/shell/useNach'

const LANGE_S = 5

/** Stands for a screen whose code is still on its way, as only in browsers. The router asks for this name. */
export const SuspenseFallback = () => (
  <Seite>
    {useNach(LANGE_S) ? (
      <Hinweis
        text={t(
          'app.seite_kommt',
          'Diese Seite braucht noch Verbindung. Sie erscheint von selbst, sobald du online bist.',
        )}
      />
    ) : null}
    <Umrisse />
  </Seite>
)
