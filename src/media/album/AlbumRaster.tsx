import { type ReactElement, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { bildBreite, FUGE } from '../medium/bildMasse'
import { istBildBlase, istUnterwegs } from '../medium/lage'
import { MediumAnsicht } from '../medium/MediumAnsicht'
import type { Medium } from '../typen'
import { AlbumGalerie } from './AlbumGalerie'

interface Props {
  medien: readonly Medium[]
  /** What each is called from the tap on "send" on: its own id changes as it arrives. */
  namen: readonly string[]
  zeit?: ReactElement
  onNeu: (neu: Medium) => void
  onFehler: (text: string) => void
  /** Hears which one. */
  onLongPress?: (stelle: number) => void
}

const ZELLEN = 4

/** An album in the talk: its first pictures, and how many more there are. */
export function AlbumRaster({ medien, namen, zeit, onNeu, onFehler, onLongPress }: Props) {
  const [offen, setOffen] = useState<number>()
  const breite = bildBreite(useWindowDimensions())
  const gezeigte = medien.slice(0, ZELLEN)
  // What is still blurred is revealed here first, and what is on its way lies on this device alone.
  const galerie = medien.filter((md) => istBildBlase(md) && !istUnterwegs(md))
  return (
    <View style={[stil.raster, { width: breite }]}>
      {gezeigte.map((md, i) => {
        const letzte = i === gezeigte.length - 1
        return (
          <MediumAnsicht
            key={namen[i]}
            raster
            md={md}
            plus={letzte ? medien.length - gezeigte.length : 0}
            zeit={letzte ? zeit : undefined}
            onNeu={onNeu}
            onFehler={onFehler}
            onLongPress={onLongPress && (() => onLongPress(i))}
            onOeffnen={() => setOffen(Math.max(0, galerie.indexOf(md)))}
          />
        )
      })}
      {offen !== undefined && galerie.length ? (
        <AlbumGalerie
          medien={galerie}
          start={Math.min(offen, galerie.length - 1)}
          onZu={() => setOffen(undefined)}
        />
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({ raster: { flexDirection: 'row', flexWrap: 'wrap', gap: FUGE } })
