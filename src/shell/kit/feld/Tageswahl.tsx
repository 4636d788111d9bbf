import { StyleSheet } from 'react-native'
import { ABSTAND, RAND } from '../../masse'
import { tage } from '../../schreibweise/startzeit'
import { geschrieben } from '../../schreibweise/zeit'
import { Rollreihe } from '../Rollreihe'
import { Chip } from './Chip'

interface Props {
  tag?: Date
  onWahl: (tag: Date) => void
  /** The first day; today without one. */
  ab?: Date
}

/** One of the next days; the row reaches the edges of what it stands in. */
export const Tageswahl = ({ tag, onWahl, ab }: Props) => (
  <Rollreihe style={stil.tage} contentContainerStyle={stil.chips}>
    {tage(ab).map((einer) => (
      <Chip
        key={einer.getTime()}
        rolle="radio"
        an={einer.getTime() === tag?.getTime()}
        text={geschrieben(einer.toISOString(), { weekday: 'short', day: '2-digit', month: '2-digit' })}
        onPress={() => onWahl(einer)}
      />
    ))}
  </Rollreihe>
)

const stil = StyleSheet.create({
  tage: { flexGrow: 0, marginHorizontal: -RAND },
  chips: { gap: ABSTAND.s, paddingHorizontal: RAND },
})
