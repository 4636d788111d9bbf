import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import type { Erlebnis } from '../typen'

type Methode = 'POST' | 'PUT' | 'DELETE'

/** One experience, and what the member can do there. */
export function useErlebnis(id: string, einladung: string) {
  const satz = useDaten<Erlebnis>(
    einladung ? pfad`/me/erlebnisse/${id}?einladung=${einladung}` : pfad`/me/erlebnisse/${id}`,
  )
  const { tu, laeuft, fehler } = useTun()
  const [gesagt, setGesagt] = useState('')

  /** Runs a call below the experience; `danach` says of the new state what has become of it. */
  const tun = (
    was: string,
    body?: unknown,
    danach?: (neu: Erlebnis) => string,
    method: Methode = 'POST',
  ): Promise<boolean | undefined> =>
    tu(async () => {
      setGesagt('')
      const weg = `${pfad`/me/erlebnisse/${id}`}/${was}`
      const neu = await api<Partial<Erlebnis> | null>(weg, method, body)
      if (neu?.id) await satz.ersetzen(() => neu as Erlebnis)
      else await satz.neuLaden()
      const jetzt = satz.jetzt()
      if (jetzt && danach) setGesagt(danach(jetzt))
      return true
    })

  return { satz, tun, laeuft, fehler, gesagt }
}

export type Tun = ReturnType<typeof useErlebnis>['tun']
