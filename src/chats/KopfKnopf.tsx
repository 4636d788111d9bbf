/*
 * Draws a round button that shows only an icon, so `label` is what a screen reader has to go by.
 */
import { Pressable, StyleSheet } from 'react-native'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { F, R } from '@/shell/thema'

interface Props {
  name: IconName
  label: string
  onPress: () => void
  farbe?: string
  /** For simple mode. */
  gross?: boolean
}

/** A round button with a symbol, in the header of a chat. */
export function KopfKnopf({ name, label, onPress, farbe = F.milch, gross }: Props) {
  // Later styles win: `gross` lifts the 44 of `knopf` to 56 but keeps its centring and rounding,
  // and the lighter background lasts only while the button is held.
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [
        stil.knopf,
        gross && stil.gross,
        pressed && { backgroundColor: F.pflaumeHell },
      ]}
    >
      <Icon name={name} size={gross ? 28 : 22} color={farbe} />
    </Pressable>
  )
}

const stil = StyleSheet.create({
  knopf: { width: 44, height: 44, borderRadius: R.pille, alignItems: 'center', justifyContent: 'center' },
  gross: { width: 56, height: 56 },
})
