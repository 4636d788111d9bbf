import { StyleSheet, View } from 'react-native'
import { Rund } from '@/shell/kit/bild/Rund'
import { Icon } from '@/shell/kit/Icon'
import { F } from '@/shell/thema'
import type { Konto } from '../typen'

interface Props {
  k: Konto
  groesse?: number
}

export function KontoBild({ k: { id, name, foto, art }, groesse = 44 }: Props) {
  if (foto) return <Rund uid={id} foto={foto} name={name} label={name} groesse={groesse} />
  const kreis = { width: groesse, height: groesse, borderRadius: groesse / 2 }
  return (
    <View style={[stil.kreis, kreis, { backgroundColor: F.pflaumeHell }]}>
      <Icon name={art === 'firma' ? 'business' : 'person'} size={0.45 * groesse} color={F.nebel} />
    </View>
  )
}

const stil = StyleSheet.create({ kreis: { alignItems: 'center', justifyContent: 'center' } })
