import { type ReactNode, useEffect, useState } from 'react'
import { View } from 'react-native'
import { Gleitend } from '@/platform/bewegung/Gleitend'
import { alsDatum } from '@/shell/schreibweise/zeit'
import { useStill } from '@/shell/useStill'

/** Longer than a message takes to the other phone. */
const EBEN_MS = 15_000

const RAUM_MS = 200

interface Props {
  /** Names the row. */
  wer: string
  /** When it was written. */
  at: string
  /** The distance between two rows. */
  luecke: number
  children: ReactNode
}

/**
 * A message written just now slides into the talk; all others stand there at once. Unlike a `Platz` it then leaves
 * the row to itself: a text that unfolds must have all its height before the talk can hold its place.
 */
export function Ankunft({ wer, at, luecke, children }: Props) {
  const still = useStill()
  const [neu] = useState(() => Date.now() - (alsDatum(at)?.getTime() ?? 0) < EBEN_MS && wer)
  const [hoehe, setHoehe] = useState<number | undefined>(0)

  useEffect(() => {
    if (!hoehe) return
    const uhr = setTimeout(() => setHoehe(undefined), RAUM_MS)
    return () => clearTimeout(uhr)
  }, [hoehe])

  // A list may use this row for another message later.
  if (neu !== wer) return children
  const zu = hoehe === 0
  return (
    <Gleitend
      ms={{ platz: still ? 0 : RAUM_MS, deckung: RAUM_MS }}
      style={{ height: hoehe, marginBottom: zu ? -luecke : 0, opacity: zu ? 0 : 1 }}
    >
      <View onLayout={({ nativeEvent: { layout } }) => zu && setHoehe(layout.height)}>{children}</View>
    </Gleitend>
  )
}
