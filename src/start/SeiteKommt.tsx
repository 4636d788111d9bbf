import { Hinweis } from '@/shell/kit/Hinweis'
import { Seite } from '@/shell/kit/seite/Seite'
import { Umrisse } from '@/shell/kit/seite/Umrisse'
import { t } from '@/shell/texte'
import { useNach } from '@/shell/useNach'

const LANGE_S = 5

/** What lies on the screen before, or on black: a page in its place would flash. */
const OHNE = /_layout|index|^\.\/(\(auth\)|story|anruf\.|gruppenanruf|kamera|neu\.|videos)/
const GESPRAECH = /chat\/|pimo-|gespraech|einrichten/
const PROFIL = /profil|entdecken|kontakt/

/** Stands for a screen whose code is still on its way, as only in browsers. The router asks for this name. */
export function SuspenseFallback({ route }: { route: string }) {
  const lange = useNach(LANGE_S)
  if (!lange && OHNE.test(route)) return null
  return (
    <Seite titel={route.startsWith('./(tabs)') ? undefined : ''}>
      {lange ? (
        <Hinweis
          text={t(
            'app.seite_kommt',
            'Diese Seite braucht noch Verbindung. Sie erscheint von selbst, sobald du online bist.',
          )}
        />
      ) : null}
      <Umrisse art={GESPRAECH.test(route) ? 'gespraech' : PROFIL.test(route) ? 'profil' : 'zeilen'} />
    </Seite>
  )
}
