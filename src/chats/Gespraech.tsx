/*
 * Merges a chat's messages and calls into one list of rows and hands it to the timeline, together
 * with the function that draws a message. The rows, the id behind `letzte` and the drawing
 * function are memoised, since a new drawing function makes the timeline draw every row in view
 * again.
 */
import { memo, type Ref, useCallback, useMemo } from 'react'
import type { ListeVonUntenRef } from '@/platform/ListeVonUnten'
import { Hinweise } from './Hinweise'
import { NachrichtZeile } from './NachrichtZeile'
import { reihen } from './reihen'
import type { ChatVerlauf, Nachricht, NachrichtId } from './typen'
import { Zeitleiste } from './Zeitleiste'
import { zustellung } from './zustellung'

interface Props {
  verlauf: ChatVerlauf
  name: string
  /** The messages selected. */
  auswahl: readonly NachrichtId[]
  onWaehlen: (nachricht: Nachricht) => void
  onReagieren: (nachricht: Nachricht, emoji: string) => void
  ref: Ref<ListeVonUntenRef>
}

/** All that two members have told each other. Memoised: typing draws the screen around it at every key. */
export const Gespraech = memo(function Gespraech(props: Props) {
  const { verlauf, name, auswahl, onWaehlen, onReagieren, ref } = props
  const { nachrichten, anrufe, hinweise } = verlauf
  const zeilen = useMemo(() => reihen(nachrichten, anrufe), [nachrichten, anrufe])
  // Searches from the end for a message to which `zustellung` gives a status. Without one this is
  // undefined, and no row counts as the last.
  const letzte = useMemo(() => nachrichten.findLast(zustellung)?.id, [nachrichten])

  // An empty selection gives undefined, not false, so no row shows a box to tick. With one id
  // selected, the other rows get false and show an empty one.
  const zeichnen = useCallback(
    (nachricht: Nachricht) => (
      <NachrichtZeile
        nachricht={nachricht}
        name={name}
        letzte={nachricht.id === letzte}
        gewaehlt={auswahl.length ? auswahl.includes(nachricht.id) : undefined}
        onWaehlen={onWaehlen}
        onReagieren={onReagieren}
      />
    ),
    [name, letzte, auswahl, onWaehlen, onReagieren],
  )

  // Only messages count here: a chat with calls alone still shows its hints.
  const oben = useMemo(
    () => (hinweise.length && !nachrichten.length ? <Hinweise hinweise={hinweise} /> : undefined),
    [hinweise, nachrichten],
  )
  return <Zeitleiste ref={ref} reihen={zeilen} zeichnen={zeichnen} oben={oben} />
})
