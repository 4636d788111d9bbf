import { View } from 'react-native'
import { Seite } from '@/shell/kit/seite/Seite'
import type { UmrissArt } from '@/shell/kit/seite/Umrisse'
import { useNach } from '@/shell/useNach'
import { BrauchtVerbindung, LANGE_S } from '../BrauchtVerbindung'

/** What lies on the screen before, or on black: a page in its place would flash. */
const OHNE = /_layout|index|^\.\/(\(auth\)|story|anruf\.|gruppenanruf|kamera|neu\.|videos)/

/** By what their address holds; all others are lists. */
const UMRISSE: [RegExp, UmrissArt][] = [
  [/chat\/|pimo-|gespraech|einrichten/, 'gespraech'],
  [/entdecken/, 'stapel'],
  [/profil|kontakt/, 'profil'],
]

/** As high as the header of a tab: what loads begins below it, and stays there as the screen comes. */
const KOPF = 59

/** Stands for a screen whose code is still on its way, as only in browsers. The router asks for this name. */
export function SuspenseFallback({ route }: { route: string }) {
  const lange = useNach(LANGE_S)
  if (!lange && OHNE.test(route)) return null
  const reiter = route.startsWith('./(tabs)')
  return (
    <Seite
      titel={reiter ? undefined : ''}
      kopf={
        <>
          {reiter ? <View style={{ height: KOPF }} /> : null}
          {lange ? <BrauchtVerbindung /> : null}
        </>
      }
      daten={{ daten: undefined, fehler: '', neuLaden: async () => undefined }}
      umrisse={UMRISSE.find(([muster]) => muster.test(route))?.[1]}
    >
      {() => null}
    </Seite>
  )
}
