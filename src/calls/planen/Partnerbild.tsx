import { StyleSheet, View } from 'react-native'
import { Bildtext } from '@/shell/kit/bild/Bildtext'
import { Rund } from '@/shell/kit/bild/Rund'
import { F } from '@/shell/thema'
import type { GeplanterAnruf } from '../typen'

type Props = Pick<GeplanterAnruf, 'name' | 'user_id' | 'foto'> & { groesse: number }

/** Whom a call is with: a friend's face, or the sign of a group. */
export const Partnerbild = ({ name, user_id, foto, groesse }: Props) =>
  user_id ? (
    <Rund name={name} uid={user_id} foto={foto} groesse={groesse} />
  ) : (
    <View
      aria-hidden
      style={[
        stil.gruppe,
        { width: groesse, height: groesse, borderRadius: groesse / 2, backgroundColor: F.pflaumeHell },
      ]}
    >
      <Bildtext style={{ fontSize: groesse / 2 }}>👪</Bildtext>
    </View>
  )

const stil = StyleSheet.create({ gruppe: { alignItems: 'center', justifyContent: 'center' } })
