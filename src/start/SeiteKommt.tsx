import { Seite } from '@/shell/kit/seite/Seite'
import { Umrisse } from '@/shell/kit/seite/Umrisse'
import { useNach } from '@/shell/useNach'
import { BrauchtVerbindung, LANGE_S } from './BrauchtVerbindung'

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
      {lange ? <BrauchtVerbindung /> : null}
      <Umrisse art={GESPRAECH.test(route) ? 'gespraech' : PROFIL.test(route) ? 'profil' : 'zeilen'} />
    </Seite>
  )
}
