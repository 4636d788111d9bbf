import { ScrollView, StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { ABSTAND, RAND } from '@/shell/masse'
import type { ChatZeile, Posteingang } from '../typen'
import { angeboten, FILTER, type Filter } from './filter'

interface Props {
  eingang: Posteingang
  /** The rows before filter and search. */
  zeilen: readonly ChatZeile[]
  filter: Filter
  onWahl: (filter: Filter) => void
}

export function FilterChips({ eingang, zeilen, filter, onWahl }: Props) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={stil.rolle}>
      <View role="radiogroup" style={stil.reihe}>
        {angeboten(zeilen, filter).map((einer) => {
          const { titel, zahl } = FILTER[einer]
          const n = zahl?.(eingang, zeilen)
          return (
            <Chip
              key={einer}
              text={n ? `${titel()} · ${n}` : titel()}
              rolle="radio"
              an={einer === filter}
              onPress={() => onWahl(einer)}
            />
          )
        })}
      </View>
    </ScrollView>
  )
}

const stil = StyleSheet.create({
  // What scrolls cuts off what lies beyond it: the focus ring and the reach of small chips need room inside.
  rolle: { marginTop: -ABSTAND.s, marginBottom: -2 },
  reihe: { flexDirection: 'row', gap: ABSTAND.s, paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
})
