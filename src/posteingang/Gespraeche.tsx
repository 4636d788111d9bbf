import { Stack, useNavigation, usePathname } from 'expo-router'
import { useMemo } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { NeueFarben } from '@/shell/aussehen/NeueFarben'
import { nachgeladen } from '@/shell/nachgeladen'
import { SpalteCtx } from '@/shell/spalte'
import { F } from '@/shell/thema'
import { type Aussen, anDieStelle } from './anDieStelle'

const Chats = nachgeladen(async () => (await import('./Chats')).Chats)

/** From this width on the inbox stands beside the talk. */
const NEBENEINANDER = 1000
const LISTE = 360

/** Around every talk. Where there is room the inbox stands at its left, and changes it in place. */
export function Gespraeche() {
  'use no memo' // It outlives a change of colours, which the compiler doesn't see in F.
  const { width } = useWindowDimensions()
  const neben = width >= NEBENEINANDER
  const navigation = useNavigation<Aussen>()
  const offen = usePathname()
  const daneben = useMemo(() => ({ offen, oeffnen: anDieStelle(navigation) }), [offen, navigation])
  const links = useMemo(() => ({ breite: LISTE, rechts: width - LISTE }), [width])
  const rechts = useMemo(() => ({ breite: neben ? width - LISTE : width, rechts: 0 }), [width, neben])
  return (
    <View style={stil.beide}>
      {neben ? (
        <View style={[stil.liste, { borderRightColor: F.linie }]}>
          <SpalteCtx value={links}>
            <NeueFarben>
              <Chats daneben={daneben} />
            </NeueFarben>
          </SpalteCtx>
        </View>
      ) : null}
      <View style={stil.gespraech}>
        <SpalteCtx value={rechts}>
          <Stack
            screenOptions={{ headerShown: false }}
            screenLayout={({ children }) => <NeueFarben>{children}</NeueFarben>}
          />
        </SpalteCtx>
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  beide: { flex: 1, flexDirection: 'row' },
  liste: { width: LISTE, borderRightWidth: 1 },
  gespraech: { flex: 1 },
})
