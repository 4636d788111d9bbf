import { Image } from 'expo-image'
import { View } from 'react-native'
import { Bewegt, type Lauf } from '@/platform/bewegung/Bewegt'
import { adresse } from '@/shell/daten/adresse'
import { useStill } from '@/shell/useStill'

interface Props {
  /** A full address, or a path of the back end. */
  bild: string
  bilder: number
  ms: number
  groesse?: number
}

/** A sticker from one strip that holds its pictures side by side. */
export function StreifenSticker({ bild, bilder, ms, groesse = 120 }: Props) {
  const still = useStill()
  const lauf = daumenkino(bilder, ms, groesse)
  return (
    <View style={{ width: groesse, height: groesse, overflow: 'hidden' }}>
      <Bewegt lauf={still || bilder < 2 ? undefined : lauf}>
        <Image
          source={bild.startsWith('http') ? bild : adresse(bild)}
          contentFit="fill"
          accessibilityLabel=""
          style={{ width: bilder * groesse, height: groesse }}
        />
      </Bewegt>
    </View>
  )
}

/** Each picture stands from its own point to the next one's, where two values make the strip jump. */
function daumenkino(bilder: number, ms: number, groesse: number): Lauf {
  const nummern = Array.from({ length: bilder }, (_, nummer) => nummer)
  const translateX = {
    bei: nummern.flatMap((nummer) => [nummer / bilder, (nummer + 1) / bilder]),
    wert: nummern.flatMap((nummer) => [-nummer * groesse, -nummer * groesse]),
  }
  return { ms: bilder * ms, spuren: { translateX } }
}
