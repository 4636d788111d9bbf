import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { ECK_DREHUNG, rahmenMass } from '../kreativ/formen'
import { stickerQuelle } from '../kreativ/masse'
import type { Kreativ } from '../kreativ/typen'

interface Props {
  id: string
  w: number
  h: number
  k: Kreativ
}

/** A frame around a picture, with its stickers in the corners. */
export function RahmenEbene({ id, w, h, k }: Props) {
  const rahmen = k.alle.rahmen[id]
  if (!rahmen || !w) return null
  const { farbe, ecken = [] } = rahmen
  const { rand, unten, balken, eck, pos } = rahmenMass(rahmen, w, h)
  const kante = { borderColor: farbe, borderWidth: rand, borderBottomWidth: unten }
  return (
    <>
      {balken ? (
        <>
          <View style={[stil.balken, { top: 0, height: balken, backgroundColor: farbe }]} />
          <View style={[stil.balken, { bottom: 0, height: balken, backgroundColor: farbe }]} />
        </>
      ) : null}
      {rand ? <View style={[StyleSheet.absoluteFill, kante]} /> : null}
      {pos.map(([left, top], i) => {
        const quelle = stickerQuelle(k, ecken[i] ?? '')
        const lage = { left, top, width: eck, height: eck, transform: [{ rotate: `${ECK_DREHUNG[i]}deg` }] }
        return quelle ? (
          <Image key={`${left} ${top}`} source={quelle} accessibilityLabel="" style={[stil.ecke, lage]} />
        ) : null
      })}
    </>
  )
}

const stil = StyleSheet.create({
  balken: { position: 'absolute', left: 0, right: 0 },
  ecke: { position: 'absolute' },
})
