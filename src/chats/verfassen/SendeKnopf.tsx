import { Pressable, StyleSheet } from 'react-native'
import { fokusBleibt } from '@/platform/fokusBleibt'
import { Verlauf } from '@/shell/kit/bild/Verlauf'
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
      <Verlauf />
      <Icon name={icon} size={22} color="#fff" />
    </Pressable>
  )
}

const stil = StyleSheet.create({
  knopf: { width: 44, height: 44, borderRadius: R.pille, alignItems: 'center', justifyContent: 'center' },
  blass: { opacity: 0.4 },
  gedrueckt: { transform: [{ scale: 0.92 }] },
})
