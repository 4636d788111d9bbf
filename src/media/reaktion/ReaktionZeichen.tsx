import { Image } from 'expo-image'
import { Bildtext } from '@/shell/kit/bild/Bildtext'
import { istUnbekanntePimo, pimoBild, pimoName } from './pimoEmojis'

/** One reaction: an emoji, or one of Pimo's pictures. Neither grows with the system's letters: its place doesn't. */
export function ReaktionZeichen({ e, groesse }: { e: string; groesse: number }) {
  const bild = pimoBild(e)
  if (bild) {
    const kante = groesse * 1.25
    return <Image source={bild} accessibilityLabel={pimoName(e)} style={{ width: kante, height: kante }} />
  }
  return <Bildtext style={{ fontSize: groesse }}>{istUnbekanntePimo(e) ? '🙂' : e}</Bildtext>
}
