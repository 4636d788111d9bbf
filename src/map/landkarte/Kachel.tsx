import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Bild } from '@/platform/medien/Bild'
import { KACHEL } from '../ansicht/projektion'

/** So soon a tile that did not come is asked for again, and each time after twice as long. */
const NOCHMAL_MS = 3000

interface Props {
  uri: string
  left: number
  top: number
}

/** A square of the map's picture. After a dead spot it comes by itself. */
export function Kachel({ uri, left, top }: Props) {
  const [versuche, setVersuche] = useState(0)
  const [fehlt, setFehlt] = useState(false)
  useEffect(() => {
    if (!fehlt) return
    const uhr = setTimeout(
      () => {
        setFehlt(false)
        setVersuche(versuche + 1)
      },
      NOCHMAL_MS * 2 ** versuche,
    )
    return () => clearTimeout(uhr)
  }, [fehlt, versuche])
  return (
    <Bild
      key={versuche}
      source={{ uri }}
      weich={0}
      label=""
      onFehler={() => setFehlt(true)}
      style={[stil.kachel, { left, top }]}
    />
  )
}

const stil = StyleSheet.create({ kachel: { position: 'absolute', width: KACHEL, height: KACHEL } })
