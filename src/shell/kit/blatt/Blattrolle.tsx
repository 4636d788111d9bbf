import { LinearGradient } from 'expo-linear-gradient'
import { createContext, type Ref, use } from 'react'
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, StyleSheet, View } from 'react-native'
import { ABSTAND } from '../../masse'
import { F } from '../../thema'

/** The room that a sheet keeps free below its content, into which that scrolls: its end, or the way to its button. */
export const BlattRand = createContext(0)

/** What scrolls in a sheet: it reaches the very bottom, where it fades away. */
export function Blattrolle({
  contentContainerStyle,
  ref,
  ...rolle
}: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
  const rand = use(BlattRand)
  return (
    <View style={[stil.raum, { marginBottom: -rand }]}>
      <ScrollView
        ref={ref}
        keyboardShouldPersistTaps="handled"
        {...rolle}
        contentContainerStyle={[contentContainerStyle, { paddingBottom: rand + ABSTAND.s }]}
      />
      <Auslauf />
    </View>
  )
}

/** Lies over the end of something that scrolls, on a ground of this colour: a sheet's, else the page's. */
export const Auslauf = ({ grund = F.pflaume }: { grund?: string }) => (
  <LinearGradient colors={[`${grund}00`, grund]} style={stil.auslauf} />
)

const stil = StyleSheet.create({
  raum: { flexShrink: 1 },
  auslauf: { position: 'absolute', left: 0, right: 0, bottom: 0, height: ABSTAND.xl, pointerEvents: 'none' },
})
