import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { alsDatum } from '@/shell/schreibweise/zeit'
import type { Erlebnis } from '../typen'
import { laeuft as laeuftNoch } from './regeln'

type Methode = 'POST' | 'PUT' | 'DELETE'

const TAKT_MS = 60_000

/** The record as its page has it: with each load it is clear whether it has begun. */
export interface Geladenes extends Erlebnis {
  begonnen: boolean
  /** Whom the member trusts has been told that they haven't answered. */
  alarmiert: boolean
}

/** So long after the end the mail goes out; who left before it is asked earlier. */
const ALARM_MS = 3 * 3600_000

const seit = (zeit?: string): number => Date.now() - (alsDatum(zeit)?.getTime() ?? Number.POSITIVE_INFINITY)

const geladen = (e: Erlebnis): Geladenes => ({
  ...e,
  begonnen: seit(e.start) >= 0,
  alarmiert: e.sicher?.vertrauensperson === true && (e.sicher.gemailt ?? seit(e.ende) >= ALARM_MS),
})

/** One experience, and what the member can do there. */
export function useErlebnis(id: string, einladung: string) {
  const satz = useDaten(
    einladung ? pfad`/me/erlebnisse/${id}?einladung=${einladung}` : pfad`/me/erlebnisse/${id}`,
    // Others join and ask, and it begins and ends, while the page is open.
    { lesen: geladen, alle: (e) => (e && laeuftNoch(e) ? TAKT_MS : undefined) },
  )
  const { tu, laeuft, fehler } = useTun()
  const [gesagt, setGesagt] = useState({ worte: '', zu: '' })

  /** Runs a call below the experience; `danach` says of the new state what has become of it. */
  const tun = (
    was: string,
    body?: unknown,
    danach?: (neu: Erlebnis) => string,
    method: Methode = 'POST',
  ): Promise<boolean | undefined> =>
    tu(async () => {
      setGesagt({ worte: '', zu: '' })
      const weg = `${pfad`/me/erlebnisse/${id}`}/${was}`
      const neu = await api<Partial<Erlebnis>>(weg, method, body)
      if (neu.id) await satz.ersetzen(() => geladen(neu as Erlebnis))
      else await satz.neuLaden()
      const jetzt = satz.jetzt()
      if (jetzt && danach) setGesagt({ worte: danach(jetzt), zu: jetzt.ich })
      return true
    })

  // "The host decides" is no longer true once they have.
  return { satz, tun, laeuft, fehler, gesagt: satz.daten?.ich === gesagt.zu ? gesagt.worte : '' }
}

export type Tun = ReturnType<typeof useErlebnis>['tun']
