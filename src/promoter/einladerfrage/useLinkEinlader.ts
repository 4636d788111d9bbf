import { useEffect, useState } from 'react'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { einladerName } from '../einladerName'
import { tippgeberLesen, tippgeberVerwerfen } from '../tippgeber'
import type { Tippgeber } from '../typen'

/**
 * The inviter that this device remembers, by code until the name is known: null when there is none,
 * undefined until it has looked. Switched off it looks at nothing and finds nobody.
 */
export function useLinkEinlader(an: boolean): (Tippgeber & { name: string }) | null | undefined {
  const [tippgeber, setTippgeber] = useState<Tippgeber | null | undefined>(an ? undefined : null)
  const [name, setName] = useState('')

  useEffect(() => {
    if (!an) return
    let da = true
    async function laden() {
      const gefunden = await tippgeberLesen()
      if (!da) return
      setTippgeber(gefunden)
      if (!gefunden) return
      try {
        const vorname = await einladerName(gefunden)
        if (da) setName(vorname)
      } catch (fehler) {
        if (!(fehler instanceof ApiFehler) || fehler.status !== 404) return
        await tippgeberVerwerfen(gefunden)
        if (da) setTippgeber(null)
      }
    }
    laden()
    return () => {
      da = false
    }
  }, [an])

  return tippgeber && { ...tippgeber, name: name || tippgeber.code }
}
