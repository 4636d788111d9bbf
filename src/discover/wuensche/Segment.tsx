import { StyleSheet, View } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Schrift } from '@/shell/kit/Schrift'
import { F, R } from '@/shell/thema'

interface Props<W extends string> {
  label: string
  wahl: readonly (readonly [wert: W, text: string])[]
  wert: W
  onChange: (wert: W) => void
}

/** A few choices side by side, one of them on. */
export const Segment = <W extends string>({ label, wahl, wert, onChange }: Props<W>) => (
  <View
    role="radiogroup"
    aria-label={label}
    style={[stil.reihe, { backgroundColor: F.nacht, borderColor: F.linie }]}
  >
    {wahl.map(([einer, text]) => (
      <Wahl key={einer} rolle="radio" an={einer === wert} onPress={() => onChange(einer)} style={stil.teil}>
        {einer === wert && <Farbverlauf />}
        <Schrift groesse={13} staerke={700} farbe={einer === wert ? '#fff' : 'nebel'} style={stil.text}>
          {text}
        </Schrift>
      </Wahl>
    ))}
  </View>
)

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', padding: 4, borderWidth: 1, borderRadius: R.pille },
  teil: {
    flex: 1,
    minHeight: 40,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: R.pille,
  },
  text: { textAlign: 'center' },
})
