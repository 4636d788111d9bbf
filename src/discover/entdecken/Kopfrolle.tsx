import { type ReactNode, type Ref, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { Auslauf } from '@/shell/kit/blatt/Blattrolle'
import { ABSTAND } from '@/shell/masse'
import { F } from '@/shell/thema'

interface Props {
  ref: Ref<ScrollViewInstance>
  /** Keeps its height where the cards would take it. */
  wichtig?: boolean
  children: ReactNode
}

/** What stands above the cards. On a low screen it gives way to them and scrolls; then its end fades. */
export function Kopfrolle({ ref, wichtig, children }: Props) {
  const [platz, setPlatz] = useState(0)
  const [inhalt, setInhalt] = useState(0)

  return (
    <View style={[stil.rolle, wichtig && stil.wichtig]}>
      <ScrollView
        ref={ref}
        contentContainerStyle={stil.reihen}
        onLayout={({ nativeEvent }) => setPlatz(nativeEvent.layout.height)}
        onContentSizeChange={(_, hoehe) => setInhalt(hoehe)}
      >
        {children}
      </ScrollView>
      {inhalt > platz + 1 && <Auslauf grund={F.nacht} />}
    </View>
  )
}

const stil = StyleSheet.create({
  // Down to two rows.
  rolle: { flexGrow: 0, flexShrink: 1000, minHeight: 84 },
  wichtig: { flexShrink: 1 },
  reihen: { gap: ABSTAND.s, paddingBottom: ABSTAND.xs },
})
