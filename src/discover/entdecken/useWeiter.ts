import { useEffect, useState } from 'react'
import { api } from '@/shell/daten/api'
import { nacheinander } from '@/shell/daten/senden/nacheinander'
import type { FuerDich } from '../typen'
import { andererTag, angehaengt } from './blaettern'
import { personPasst } from './stapel'
import type { Stapel } from './useStapel'
import { weg } from './weg'

/** So many people are always in reserve: on a slow line who taps fast gets through a few while more are on their way. */
const RESERVE = 10

/** Loads the next page while few are left whom the filter lets through. */
export function useWeiter({ modus, raum, filter, lust, seite, personen, vonSelbst }: Stapel) {
  const [gescheitert, setGescheitert] = useState({ weg: '', fehler: '' })
  const { cursor = '', ende = true } = seite.daten ?? {}
  const kommt = modus !== 'vorschlaege' && filter !== 'kinder' && !ende && cursor !== ''
  const uebrig = personen.filter((k) => personPasst(filter, k, lust)).length
  const naechste = kommt && uebrig < RESERVE ? weg({ modus, cursor, raum }) : ''

  async function anhaengen() {
    // Asked for twice it has come already, and behind a list that was loaded anew it would leave people out.
    const fehlt = () => seite.jetzt()?.cursor === cursor
    if (!fehlt()) return
    const neu = await api<FuerDich>(naechste)
    const bisher = seite.jetzt()
    if (bisher && andererTag(bisher, neu)) vonSelbst('vorschlaege')
    else if (fehlt()) await seite.ersetzen((stand) => stand && angehaengt(stand, neu))
  }

  const laden = () => {
    setGescheitert({ weg: '', fehler: '' })
    return nacheinander(naechste, anhaengen).catch(({ message }: Error) =>
      setGescheitert({ weg: naechste, fehler: message }),
    )
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another page or another answer tries again.
  useEffect(() => {
    if (naechste) laden()
  }, [naechste, uebrig])

  return { kommt, fehler: naechste && gescheitert.weg === naechste ? gescheitert.fehler : '', laden }
}
