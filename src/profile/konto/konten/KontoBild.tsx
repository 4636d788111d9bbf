import { StyleSheet, View } from 'react-native'
import { Rund } from '@/shell/kit/bild/Rund'
import { Icon } from '@/shell/kit/Icon'
import { F } from '@/shell/thema'
import type { Konto } from '../typen'

const GROESSE = 44

export function KontoBild({ k: { id, name, foto, art } }: { k: Konto }) {
  if (foto) return <Rund uid={id} foto={foto} name={name} groesse={GROESSE} />
  return (
    <View style={[stil.kreis, { backgroundColor: F.pflaumeHell }]}>
      <Icon name={art === 'firma' ? 'business' : 'person'} size={0.45 * GROESSE} color={F.nebel} />
    </View>
  )
}

const stil = StyleSheet.create({
  kreis: {
    alignItems: 'center',
    justifyContent: 'center',
    width: GROESSE,
    height: GROESSE,
    borderRadius: GROESSE / 2,
  },
})
