import { type ReactNode, useEffect, useState } from 'react'
import { View } from 'react-native'
import { Gleitend } from '@/platform/bewegung/Gleitend'
import { useStill } from '../../useStill'

const RAUM_MS = 200
const KOMMT_MS = 180
const GEHT_MS = 120

interface Props {
  /** Nothing, or what needs the room: `{fehler ? <Hinweis … /> : null}`. */
  children: ReactNode
  /** The `gap` of what it stands in, which opens and closes with it. */
  luecke?: number
  /** It has all its room now, after it came or grew. */
  onOffen?: () => void
}

/** Makes room for what comes and takes it back when that leaves: whatever is below slides, and never jumps. */
export function Platz({ children, luecke = 0, onOffen }: Props) {
  const still = useStill()
  const da = Boolean(children)
  const [letztes, setLetztes] = useState(children)
  // What was there from the start takes its room at once.
  const [hoehe, setHoehe] = useState(da ? undefined : 0)
  if (da && letztes !== children) setLetztes(children)

  // Most have never held anything: a long list would start a clock for each of its rows.
  const geht = !da && Boolean(letztes)
  useEffect(() => {
    if (!geht) return
    const uhr = setTimeout(() => {
      setLetztes(null)
      setHoehe(0)
    }, RAUM_MS)
    return () => clearTimeout(uhr)
  }, [geht])

  if (!da && !geht) return null
  const offen = da && hoehe !== 0
  return (
    <Gleitend
      onLayout={
        onOffen && (({ nativeEvent: { layout } }) => offen && hoehe && layout.height > hoehe - 1 && onOffen())
      }
      ms={{ platz: still ? 0 : RAUM_MS, deckung: da ? KOMMT_MS : GEHT_MS }}
      style={{
        height: offen ? hoehe : 0,
        marginBottom: offen ? 0 : -luecke,
        opacity: offen ? 1 : 0,
        transform: [{ translateY: offen || still ? 0 : 8 }],
        pointerEvents: da ? 'auto' : 'none',
      }}
    >
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          // A tab out of sight has no height; its content has not changed.
          if (da && layout.height) setHoehe(layout.height)
        }}
      >
        {da ? children : letztes}
      </View>
    </Gleitend>
  )
}
