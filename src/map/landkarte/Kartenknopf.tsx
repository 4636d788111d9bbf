import { Pressable, StyleSheet } from 'react-native'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { R } from '@/shell/thema'

interface Props {
  icon: IconName
  label: string
  onPress: () => void
  /** It is a switch, and stands so. */
  an?: boolean
  farbe?: string
}

/** A round button that lies on a map, on whatever that shows. */
export const Kartenknopf = ({ icon, label, onPress, an, farbe }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-pressed={an}
    hitSlop={6}
    onPress={onPress}
    style={({ pressed }) => [stil.knopf, farbe && { backgroundColor: farbe }, pressed && stil.gedrueckt]}
  >
    <Icon name={icon} size={22} color="#fff" />
  </Pressable>
)

const stil = StyleSheet.create({
  knopf: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: R.pille,
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,.25)',
    backgroundColor: 'rgba(22,10,28,.86)',
  },
  gedrueckt: { opacity: 0.7 },
})
