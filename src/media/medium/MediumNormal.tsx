import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { BildBlase } from './BildBlase'
import { EinmalPille } from './EinmalPille'
import { lage, pruefzeile, stattBild } from './lage'
import type { MediumProps } from './MediumAnsicht'
import { UnscharfBlase } from './UnscharfBlase'

export function MediumNormal(props: MediumProps) {
  const { md, raster, zeit } = props
  const zeile = raster ? undefined : pruefzeile(md)
  switch (lage(md)) {
    case 'abgelaufen':
    case 'entfernt':
    case 'verborgen':
      return (
        <Schrift art="neben" farbe={md.von_mir ? '#ffffff' : 'nebel'} style={stil.statt}>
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
            <Schrift art="klein" farbe="#ffffff" style={stil.zeile}>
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
