import { Pressable, StyleSheet } from 'react-native'
import { EINFACH_TIPP, useEinfach } from '../einfach/einfach'
import { TIPP } from '../masse'
import { F, R } from '../thema'
import { useSchmal } from '../useSchmal'
import { Icon, type IconName } from './Icon'

interface Props {
  name: IconName
  label: string
  onPress: () => void
}

/** A round button with a symbol, in the header of a chat. */
export function KopfKnopf({ name, label, onPress }: Props) {
  const einfach = useEinfach()
  const schmal = useSchmal(380)
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [
        stil.knopf,
        einfach ? stil.einfach : stil.klein,
        schmal && !einfach && stil.schmal,
        pressed && { backgroundColor: F.pflaumeHell },
      ]}
    >
      <Icon name={name} size={einfach ? 28 : 22} color={F.milch} />
    </Pressable>
  )
}

const stil = StyleSheet.create({
  knopf: { borderRadius: R.pille, alignItems: 'center', justifyContent: 'center' },
  klein: { width: TIPP, height: TIPP },
  // Narrower than high: a small phone has to show the name beside four of them.
  schmal: { width: 36 },
  einfach: { width: 48, height: EINFACH_TIPP },
})
