import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useFlaeche } from '@/media/vollbild/useFlaeche'
import { Bildtext } from '@/shell/kit/bild/Bildtext'
import { statusmass, wortanteil } from './masse'
import { statusschrift } from './statusschrift'
import type { Textstatus } from './typen'

/** A status that is nothing but text, as large as its length and the room for it allow. */
export function TextStatus({ ts }: { ts: Textstatus }) {
  const { flaeche, messen } = useFlaeche()
  return (
    <View style={[stil.karte, { backgroundColor: ts.hintergrund ?? '#7c3aed' }]}>
      <View {...messen} style={stil.platz}>
        {flaeche && <Worte key={`${flaeche.breite} ${flaeche.hoehe}`} ts={ts} {...flaeche} />}
      </View>
    </View>
  )
}

function Worte({ ts, breite, hoehe }: { ts: Textstatus; breite: number; hoehe: number }) {
  const anfang = wortanteil(ts.text, breite)
  const [anteil, setAnteil] = useState(anfang)
  const { fontSize, lineHeight } = statusmass(ts.text)
  /** Smaller words also need fewer lines, unless their author has parted them. */
  function einpassen(braucht: number) {
    const mal = hoehe / braucht
    if (mal < 1) setAnteil(anteil === anfang ? Math.sqrt(mal) : anteil * mal * 0.99)
  }
  return (
    <Bildtext
      onLayout={({ nativeEvent }) => einpassen(nativeEvent.layout.height)}
      style={[
        stil.text,
        { fontSize: fontSize * anteil, lineHeight: lineHeight * anteil },
        statusschrift(ts.schrift),
      ]}
    >
      {ts.text}
    </Bildtext>
  )
}

const stil = StyleSheet.create({
  karte: { flex: 1, padding: 24 },
  platz: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // A browser lets a long word stick out at both sides otherwise.
  text: { flexShrink: 0, maxWidth: '100%', color: '#fff', textAlign: 'center' },
})
