import { Image } from 'expo-image'
import { Text } from 'react-native'
import { istUnbekanntePimo, pimoBild, pimoName } from './pimoEmojis'

/** One reaction: an emoji, or one of Pimo's pictures. Neither grows with the system's letters: its place doesn't. */
export function ReaktionZeichen({ e, groesse }: { e: string; groesse: number }) {
  const bild = pimoBild(e)
  if (bild) {
    const kante = groesse * 1.25
    return <Image source={bild} accessibilityLabel={pimoName(e)} style={{ width: kante, height: kante }} />
  }
  return (
    <Text allowFontScaling={false} style={{ fontSize: groesse }}>
      {istUnbekanntePimo(e) ? '🙂' : e}
    </Text>
  )
}
