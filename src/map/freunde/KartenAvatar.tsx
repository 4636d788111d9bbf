import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bewegt, type Lauf } from '@/platform/bewegung/Bewegt'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { Rund } from '@/shell/kit/bild/Rund'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useStill } from '@/shell/useStill'
import type { Kartenfreund } from '../typen'

const FREUND = ['#ff7a59', '#ff4f7a', '#d63dc8', '#8b3dff'] as const
const ICH = ['#6bffb0', '#2fd3c8', '#8b3dff'] as const

/** Breathes: a little larger and higher, and back. Each begins somewhere else, so that no two do it together. */
const atmen = (): Lauf => {
  const ms = 3200 + Math.random() * 800
  const bei = [0, 0.5, 1]
  return {
    ms,
    weich: true,
    spuren: { scale: { bei, wert: [1, 1.045, 1] }, translateY: { bei, wert: [0, -2, 0] } },
  }
}

interface Props {
  p: Pick<Kartenfreund, 'user_id' | 'name' | 'foto' | 'avatar' | 'zuletzt_min'>
  groesse: number
  ich?: boolean
  /** It does not move. */
  ruhig?: boolean
}

/** Somebody on the map: the figure that they have chosen, else their photo. */
export function KartenAvatar({ p, groesse, ich, ruhig }: Props) {
  const { token } = useKonto()
  const [lauf] = useState(atmen)
  const still = useStill()
  const { user_id, name, foto, avatar, zuletzt_min } = p
  const kreis = groesse - 6
  return (
    <Bewegt lauf={ruhig || still ? undefined : lauf}>
      <LinearGradient
        colors={ich ? ICH : FREUND}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[stil.mitte, rund(groesse)]}
      >
        <View style={[stil.mitte, stil.kreis, rund(kreis), zuletzt_min ? stil.alt : null]}>
          {avatar ? (
            <Schutzbild
              quelle={bildQuelle(pfad`/profile/${user_id}/avatar/${avatar}`, token)}
              style={[stil.figur, { width: kreis * 1.5, height: kreis * 1.5, left: -kreis / 4 - 2, top: -4 }]}
            />
          ) : (
            <Rund name={name} uid={user_id} foto={foto} groesse={kreis - 4} />
          )}
        </View>
      </LinearGradient>
    </Bewegt>
  )
}

const rund = (d: number) => ({ width: d, height: d, borderRadius: d / 2 })

const stil = StyleSheet.create({
  mitte: { alignItems: 'center', justifyContent: 'center' },
  kreis: { borderWidth: 2, borderColor: '#fff', backgroundColor: '#fff', overflow: 'hidden' },
  alt: { opacity: 0.7 },
  figur: { position: 'absolute' },
})
