import { memo, type Ref, useCallback, useDeferredValue, useMemo } from 'react'
import type { ChatVerlauf, Nachricht, NachrichtId } from '../typen'
import { zustellung } from '../zustellung'
import { Hinweise } from './Hinweise'
import { NachrichtZeile, type ZeilenTaten } from './NachrichtZeile'
import { reihen } from './reihen'
import { Zeitleiste, type ZeitleisteRef } from './Zeitleiste'

interface Props {
  verlauf: ChatVerlauf
  name: string
  /** The messages selected. */
  auswahl: readonly NachrichtId[]
  taten: ZeilenTaten
  ref: Ref<ZeitleisteRef>
}

/** All that two members have told each other. Memoised: typing draws the screen around it at every key. */
export const Gespraech = memo(function Gespraech(props: Props) {
  const { verlauf, name, auswahl, taten, ref } = props
  const { nachrichten, anrufe, hinweise } = verlauf
  const zeilen = useMemo(() => reihen(nachrichten, anrufe), [nachrichten, anrufe])
  const letzte = useMemo(() => nachrichten.findLast(zustellung)?.id, [nachrichten])

  // The message pressed answers at once; all the others follow without holding it up.
  const waehlend = useDeferredValue(auswahl.length > 0) && auswahl.length > 0

  const zeichnen = useCallback(
    (nachricht: Nachricht) => (
      <NachrichtZeile
        nachricht={nachricht}
        name={name}
        letzte={nachricht.id === letzte}
        gewaehlt={auswahl.includes(nachricht.id) || (waehlend ? false : undefined)}
        allein={auswahl.length === 1 && auswahl[0] === nachricht.id}
        taten={taten}
      />
    ),
    [name, letzte, auswahl, waehlend, taten],
  )

  const oben = useMemo(
    () => (hinweise.length && !nachrichten.length ? <Hinweise hinweise={hinweise} /> : undefined),
    [hinweise, nachrichten],
  )
  return <Zeitleiste ref={ref} reihen={zeilen} zeichnen={zeichnen} oben={oben} />
})
