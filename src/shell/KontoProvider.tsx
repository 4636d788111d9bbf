import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react'
import { ApiFehler } from './ApiFehler'
import { api } from './api'
import { vomServer } from './einfach'
import { lager } from './lager'
import { pfad } from './pfad'
import { sprache, spracheSetzen, texteSetzen } from './texte'
import { tokenLesen, tokenLoeschen, tokenSetzen } from './token'
import type { Auswahl, Me } from './typen'

interface Konto {
  /** The first load is over, well or not. */
  bereit: boolean
  /** The sign-in token; empty when signed out. */
  token: string
  /** The account; null when signed out or not loaded yet. */
  me: Me | null
  laden: () => Promise<void>
  anmelden: (token: string) => Promise<void>
  abmelden: () => Promise<void>
}

const nichts = async () => undefined

const KontoCtx = createContext<Konto>({
  bereit: false,
  token: '',
  me: null,
  laden: nichts,
  anmelden: nichts,
  abmelden: nichts,
})

export const useKonto = () => useContext(KontoCtx)

export function KontoProvider({ children }: { children: ReactNode }) {
  const [bereit, setBereit] = useState(false)
  const [token, setToken] = useState('')
  const [me, setMe] = useState<Me | null>(null)

  const laden = useCallback(async () => {
    const meins = await tokenLesen()
    setToken(meins)
    if (!meins) return setMe(null)
    try {
      const konto = await api<Me>('/me')
      // Signed out, or in as someone else, while the reply was on its way.
      if ((await tokenLesen()) !== meins) return
      await spracheSetzen(konto.language)
      vomServer(konto.einfache_ansicht)
      setMe(konto)
      serverTexteLaden()
    } catch (fehler) {
      if ((await tokenLesen()) !== meins) return
      if (!(fehler instanceof ApiFehler) || fehler.status !== 403) return
      await tokenLoeschen()
      setToken('')
      setMe(null)
    }
  }, [])

  const anmelden = useCallback(
    async (neu: string) => {
      await tokenSetzen(neu)
      await laden()
    },
    [laden],
  )

  const abmelden = useCallback(async () => {
    await api('/auth/logout', 'POST').catch(() => undefined)
    await tokenLoeschen()
    setToken('')
    setMe(null)
    lager.clear()
  }, [])

  useEffect(() => {
    // The device's language first: signed out, no account brings its texts.
    Promise.all([spracheSetzen(sprache), laden()]).finally(() => setBereit(true))
  }, [laden])

  const konto = useMemo(
    () => ({ bereit, token, me, laden, anmelden, abmelden }),
    [bereit, token, me, laden, anmelden, abmelden],
  )
  return <KontoCtx value={konto}>{children}</KontoCtx>
}

const serverTexteLaden = () =>
  api<Auswahl>(pfad`/profil/auswahl?lang=${sprache}`)
    .then(({ texte }) => texteSetzen(texte))
    .catch(() => undefined)
