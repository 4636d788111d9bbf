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
  onDa?: () => void
  onFehler?: () => void
  style?: StyleProp<ImageStyle>
}

/** A photo of somebody's; an empty place without one. */
export function PersonFoto({ uid, foto, klein, ...bild }: Props) {
  const { token } = useKonto()
  const weg = foto && pfad`/profile/${uid}/fotos/${foto}`
  return <Schutzbild quelle={weg ? bildQuelle(klein ? `${weg}?kreis=1` : weg, token) : undefined} {...bild} />
}
