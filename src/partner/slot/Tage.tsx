import { StyleSheet } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { Rollreihe } from '@/shell/kit/Rollreihe'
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
    <Rollreihe contentContainerStyle={stil.tage}>
      {tage.map((tag) => (
        <Chip key={tag} rolle="radio" text={tagKurz(tag)} an={tag === wahl} onPress={() => setWahl(tag)} />
      ))}
    </Rollreihe>
  )
}

const stil = StyleSheet.create({ tage: { gap: ABSTAND.s } })
