import { useEffect } from 'react'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import type { FuerDich } from '../typen'
import { andererTag, angehaengt } from './blaettern'
import { personPasst } from './stapel'
import type { Stapel } from './useStapel'
import { weg } from './weg'

/** So many people are always in reserve. */
const RESERVE = 4

/** Loads the next page while few are left whom the filter lets through. */
export function useWeiter({ modus, raum, filter, lust, seite, personen, wechseln }: Stapel) {
  const { tu, fehler } = useTun()
  const { cursor = '', ende = true } = seite.daten ?? {}
  const kommt = modus !== 'vorschlaege' && filter !== 'kinder' && !ende && cursor !== ''
  const uebrig = personen.filter((k) => personPasst(filter, k, lust)).length
  const naechste = kommt && uebrig < RESERVE ? weg({ modus, cursor, raum }) : ''

  const laden = () =>
    tu(async () => {
      const neu = await api<FuerDich>(naechste)
      const bisher = seite.jetzt()
      if (bisher && andererTag(bisher, neu)) wechseln('vorschlaege')
      else await seite.ersetzen((stand) => stand && angehaengt(stand, neu))
    })

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another page or another answer tries again.
  useEffect(() => {
    if (naechste) laden()
  }, [naechste, uebrig])

  return { kommt, fehler, laden }
}
