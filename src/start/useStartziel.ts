import type { Href } from 'expo-router'
import { useEffect, useState } from 'react'
import { type Ansicht, ansichtLesen } from '@/shell/konto/ansicht'
import { funktionenLaden } from '@/shell/konto/funktionen'
import { useKonto } from '@/shell/konto/KontoProvider'
import { startZiel } from './startZiel'

/** The first screen of whoever is signed in; null until it is known. */
export function useStartziel(): Href | null {
  const { token, me } = useKonto()
  const [wahl, setWahl] = useState<{ gratisChat: boolean; ansicht: Ansicht }>()

  useEffect(() => {
    // On the way to the sign-in, which a call would hold up.
    if (!token) return
    Promise.all([funktionenLaden(), ansichtLesen()]).then(([funktionen, ansicht]) =>
      setWahl({ gratisChat: funktionen.gratis_chat?.an === true, ansicht }),
    )
  }, [token])

  if (me?.nur_promoter) return '/promoter'
  return token && wahl ? startZiel(me, wahl.gratisChat, wahl.ansicht) : null
}
