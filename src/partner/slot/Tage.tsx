import { ScrollView, StyleSheet } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { ABSTAND } from '@/shell/masse'
import { tagKurz } from '../termin'

interface Props {
  tage: readonly string[]
  wahl: string | undefined
  setWahl: (tag: string) => void
}

/** Days to choose one of, in a row. */
export function Tage({ tage, wahl, setWahl }: Props) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={stil.tage}>
      {tage.map((tag) => (
        <Chip key={tag} rolle="radio" text={tagKurz(tag)} an={tag === wahl} onPress={() => setWahl(tag)} />
      ))}
    </ScrollView>
  )
}

const stil = StyleSheet.create({ tage: { gap: ABSTAND.s } })
