import { useCallback, useEffect, useState } from 'react'
import type { Rahmen } from './rahmen'
import { Streckenrand } from './Streckenrand'
import type { WiboStand } from './typen'
import { Wegweiser } from './Wegweiser'
import { Zielrand } from './Zielrand'

interface Props {
  stand: WiboStand
  /** Where all screens find it. */
  ort: readonly unknown[]
  ueber?: number
  /** The pieces of the screen stand beside the guide, and not in it. */
  onRahmen: (rahmen?: Rahmen) => void
}

/** The guide on one screen. */
export function WiboFuehrung({ stand, ort, ueber = 0, onRahmen }: Props) {
  const { schritte, ausgeblendet } = stand
  const [ziele, setZiele] = useState<readonly string[]>([])
  const [platz, setPlatz] = useState(0)
  const melden = useCallback((id: string) => {
    setZiele((bisher) => [...bisher, id])
    return () => setZiele((bisher) => bisher.filter((eines) => eines !== id))
  }, [])
  // An unknown one is the first.
  const schritt = schritte.find(({ id }) => id === stand.schritt) ?? schritte[0]
  const aktiv = ausgeblendet ? undefined : schritt?.app_ziel

  useEffect(() => {
    onRahmen({ aktiv, platz, melden, Zielrand, Streckenrand })
  }, [aktiv, platz, melden, onRahmen])
  useEffect(() => () => onRahmen(undefined), [onRahmen])

  return schritt ? <Wegweiser {...{ stand, schritt, ort, ziele, ueber }} onPlatz={setPlatz} /> : null
}
