import { Pressable, StyleSheet } from 'react-native'
import { fokusBleibt } from '@/platform/bedienung'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { R } from '@/shell/thema'

interface Props {
  icon: IconName
  label: string
  onPress: () => void
  disabled?: boolean
}

/** The round button at the end of the composer. */
export function SendeKnopf({ icon, label, onPress, disabled }: Props) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      hitSlop={5}
      onPress={() => onPress()}
      {...fokusBleibt}
      style={({ pressed }) => [stil.knopf, disabled && stil.blass, pressed && stil.gedrueckt]}
    >
      <Farbverlauf />
      <Icon name={icon} size={22} color="#fff" />
    </Pressable>
  )
}

const stil = StyleSheet.create({
  knopf: { width: 44, height: 44, borderRadius: R.pille, alignItems: 'center', justifyContent: 'center' },
  blass: { opacity: 0.4 },
  gedrueckt: { transform: [{ scale: 0.92 }] },
})
