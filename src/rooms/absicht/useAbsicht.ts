import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { umgeschaltet } from '@/shell/umgeschaltet'
import type { Absichtswahl, Lustwahl, Nachfrage } from '../typen'
import { beantwortet } from './umschalten'

/** The broad choices, and what a tap changes. Quick taps follow one another: each counts, on what the one before left. */
export function useAbsicht() {
  const satz = useDaten<Absichtswahl>('/me/absicht')
  const { stand, aendern, fehler } = useAendern(satz)
  const [regeln, setRegeln] = useState(false)

  const kachelnSetzen = (neu: (gewaehlt: string[]) => string[], regeln_ok = regeln) =>
    aendern(
      ({ gewaehlt = [] }) => api('/me/absicht', 'PUT', { kacheln: neu(gewaehlt), regeln_ok }),
      (bisher) => ({ ...bisher, gewaehlt: neu(bisher.gewaehlt ?? []) }),
    )

  return {
    satz,
    stand,
    fehler,
    regeln,
    regelnSetzen(an: boolean) {
      setRegeln(an)
      // What waited for it opens now, also by a tap that is still on its way.
      if (an && stand?.gewaehlt?.length) kachelnSetzen((gewaehlt) => gewaehlt, an)
    },
    kachel: (id: string) => kachelnSetzen((gewaehlt) => umgeschaltet(gewaehlt, id)),
    nachfrage: ({ kachel }: Nachfrage, raum: string) =>
      aendern(
        (bisher) =>
          api('/me/absicht/nachfrage', 'PUT', {
            kachel,
            raeume: beantwortet(bisher, kachel, raum).nachfragen?.find((eine) => eine.kachel === kachel)
              ?.gewaehlt,
            regeln_ok: regeln,
          }),
        (bisher) => beantwortet(bisher, kachel, raum),
      ),
    lust: (eine: Lustwahl) => {
      const mit = (bisher: Absichtswahl, lust?: Lustwahl | null) => ({
        ...bisher,
        heute: { ...bisher.heute, lust },
      })
      const naechste = ({ heute }: Absichtswahl) => (heute?.lust?.art === eine.art ? undefined : eine)
      return aendern(
        async (bisher) => {
          const art = naechste(bisher)?.art ?? ''
          return mit(bisher, (await api<{ lust?: Lustwahl | null }>('/me/lust', 'PUT', { art })).lust)
        },
        (bisher) => mit(bisher, naechste(bisher)),
      )
    },
  }
}
