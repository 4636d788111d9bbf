import { ActivityIndicator, Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native'
import { EINFACH_TIPP } from '../einfach/einfach'
import { F } from '../thema'
import { Icon, type IconName } from './Icon'

interface Props {
  icon: IconName
  titel: string
  onPress: () => void
  voll?: boolean
  leise?: boolean
  laedt?: boolean
  /** For the screen reader, where the title says too little. */
  a11y?: string
  style?: StyleProp<ViewStyle>
}

/** The button of simple mode. */
export function GrossKnopf({ icon, titel, onPress, voll, leise, laedt, a11y, style }: Props) {
  const farbe = leise ? F.milch : '#fff'
  return (
    <Pressable
      role="button"
      aria-label={a11y ?? titel}
      aria-busy={laedt}
      disabled={laedt}
      onPress={onPress}
      style={({ pressed }) => [
        stil.knopf,
        leise
          ? { backgroundColor: F.pflaumeHell, borderColor: F.milch }
          : { backgroundColor: F.korall, borderColor: F.korall },
        voll && stil.voll,
        pressed && stil.gedrueckt,
        style,
      ]}
    >
      {laedt ? <ActivityIndicator aria-hidden color={farbe} /> : <Icon name={icon} size={26} color={farbe} />}
      <Text style={[stil.titel, { color: farbe }]}>{titel}</Text>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  knopf: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: EINFACH_TIPP,
    paddingVertical: 12,
    paddingHorizontal: 18,
    borderRadius: 18,
    borderWidth: 2,
  },
  voll: { alignSelf: 'stretch' },
  gedrueckt: { opacity: 0.8 },
  titel: { flexShrink: 1, fontSize: 19, fontWeight: '800' },
})
