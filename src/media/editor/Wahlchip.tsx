import { StyleSheet } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { F, R } from '@/shell/thema'

interface Props {
  text: string
  label?: string
  /** It is chosen; undefined for one that only does something. */
  an?: boolean
  onPress: () => void
}

/** A choice on the editor's black ground, which no theme changes. */
export const Wahlchip = ({ text, label, an, onPress }: Props) => (
  <Tippflaeche
    role="button"
    aria-label={label}
    aria-pressed={an}
    onPress={onPress}
    style={({ pressed }) => [stil.chip, an && { backgroundColor: F.korall }, pressed && stil.gedrueckt]}
  >
    <Schrift art="neben" staerke={600} farbe="#ffffff" numberOfLines={1}>
      {text}
    </Schrift>
  </Tippflaeche>
)

const stil = StyleSheet.create({
  chip: {
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderRadius: R.pille,
    backgroundColor: 'rgba(255,255,255,.16)',
  },
  gedrueckt: { opacity: 0.7 },
})
