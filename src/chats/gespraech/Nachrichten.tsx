import { memo, type ReactElement, type Ref, useCallback, useDeferredValue, useMemo } from 'react'
import { ansichtVon } from '../inhalt/ansichten'
import type { ChatAnruf, Nachricht, NachrichtId } from '../typen'
import type { Seiten } from '../verlauf/useSeiten'
import { zustellung } from '../zustellung'
import { mitAlben } from './alben'
import { NachrichtZeile, type ZeilenTaten } from './NachrichtZeile'
import { reihen } from './reihen'
import { Zeitleiste, type ZeitleisteRef } from './Zeitleiste'

interface Props {
  nachrichten: readonly Nachricht[]
  /** Whether there are more, and how they come. */
  seiten?: Pick<Seiten, 'frueher' | 'spaeter' | 'weiter'>
  anrufe?: readonly ChatAnruf[]
  /** Above a message stands who wrote it. */
  benannt: boolean
  /** Stands there until the first message. */
  leer?: ReactElement
  /** The messages selected. */
  auswahl: readonly NachrichtId[]
  taten: ZeilenTaten
  /** Whether the member reads far from the talk's end. */
  onFern?: (fern: boolean) => void
  ref: Ref<ZeitleisteRef>
}

/** All that the members have told each other. Memoised: typing draws the talk around it at every key. */
export const Nachrichten = memo(function Nachrichten(props: Props) {
  const { nachrichten, seiten, anrufe, benannt, leer, auswahl, taten, onFern, ref } = props
  const { frueher, spaeter, weiter } = seiten ?? {}
  // Whoever selects means one message: what was not sent as an album stands apart then.
  const folgend = !benannt && !auswahl.length
  const gezeigte = useMemo(() => mitAlben(nachrichten, folgend), [nachrichten, folgend])
  const zeilen = useMemo(
    () => reihen({ nachrichten: gezeigte, frueher, spaeter }, anrufe),
    [gezeigte, frueher, spaeter, anrufe],
  )
  // As drawn: an album has one row, and a line of its own, such as a timer's, shows no receipt.
  const letzte = useMemo(
    () => gezeigte.findLast((eine) => zustellung(eine) && !ansichtVon(eine)?.allein)?.id,
    [gezeigte],
  )

  // The message pressed answers at once; all the others follow without holding it up.
  const waehlend = useDeferredValue(auswahl.length > 0) && auswahl.length > 0

  const zeichnen = useCallback(
    (nachricht: Nachricht) => {
      const ansicht = ansichtVon(nachricht)
      if (ansicht?.allein) return <ansicht.Bild nachricht={nachricht} />
      return (
        <NachrichtZeile
          nachricht={nachricht}
          benannt={benannt}
          letzte={nachricht.id === letzte}
          gewaehlt={auswahl.includes(nachricht.id) || (waehlend ? false : undefined)}
          allein={auswahl.length === 1 && auswahl[0] === nachricht.id}
          taten={taten}
        />
      )
    },
    [benannt, letzte, auswahl, waehlend, taten],
  )

  return (
    <Zeitleiste
      ref={ref}
      reihen={zeilen}
      zeichnen={zeichnen}
      oben={nachrichten.length ? undefined : leer}
      spaeter={spaeter}
      weiter={weiter}
      onFern={onFern}
    />
  )
})
