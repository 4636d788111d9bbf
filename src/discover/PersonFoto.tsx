import type { ImageStyle } from 'expo-image'
import type { StyleProp } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { useKonto } from '@/shell/konto/KontoProvider'

interface Props {
  uid: string
  foto?: string | null
  label?: string
  /** As small as lists show it. */
  klein?: boolean
  /** Whole, and there at once, until the photo itself is. */
  vorab?: boolean
  onDa?: () => void
  onFehler?: () => void
  style?: StyleProp<ImageStyle>
}

/** A photo of somebody's; an empty place without one. */
export function PersonFoto({ uid, foto, klein, vorab, ...bild }: Props) {
  const { token } = useKonto()
  const weg = foto && pfad`/profile/${uid}/fotos/${foto}`
  const fassung = klein ? '?kreis=1' : vorab ? '?vorab=1' : ''
  return <Schutzbild quelle={weg ? bildQuelle(weg + fassung, token) : undefined} {...bild} />
}
