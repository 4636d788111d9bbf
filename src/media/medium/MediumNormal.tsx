import { StyleSheet, View } from 'react-native'
import { useBlase } from '@/shell/aussehen/useBlase'
import { Schrift } from '@/shell/kit/Schrift'
import { BildBlase } from './BildBlase'
import { EinmalPille } from './EinmalPille'
import { lage, pruefzeile, stattBild } from './lage'
import type { MediumProps } from './MediumAnsicht'
import { UnscharfBlase } from './UnscharfBlase'

export function MediumNormal(props: MediumProps) {
  const { md, raster, zeit } = props
  const zeile = raster ? undefined : pruefzeile(md)
  const farben = useBlase(md.von_mir)
  switch (lage(md)) {
    case 'abgelaufen':
    case 'entfernt':
    case 'verborgen':
      return (
        <Schrift art="neben" farbe={farben.neben} style={stil.statt}>
          {stattBild(md)}
        </Schrift>
      )
    case 'einmal':
      return <EinmalPille {...props} />
    case 'unscharf':
      return <UnscharfBlase {...props} />
    default:
      return (
        <View style={stil.spalte}>
          <BildBlase {...props} zeit={zeit} />
          {zeile ? (
            <Schrift art="klein" farbe={farben.schrift} style={stil.zeile}>
              {zeile}
            </Schrift>
          ) : null}
        </View>
      )
  }
}

const stil = StyleSheet.create({
  statt: { fontStyle: 'italic' },
  spalte: { gap: 4 },
  zeile: { paddingHorizontal: 9 },
})
