import { Pressable, StyleSheet } from 'react-native'
import { fokusBleibt } from '@/platform/bedienung'
import { EINFACH_TIPP, useEinfach } from '../einfach/einfach'
import { TIPP } from '../masse'
import { F, R } from '../thema'
import { Farbverlauf } from './bild/Farbverlauf'
import { Icon, type IconName } from './Icon'

interface Props {
  icon: IconName
  label: string
  onPress: () => void
  disabled?: boolean
}

/** The round button at the end of the composer. */
export function SendeKnopf({ icon, label, onPress, disabled }: Props) {
  const einfach = useEinfach()
  const kante = einfach ? EINFACH_TIPP : TIPP
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={() => onPress()}
      {...fokusBleibt}
      style={({ pressed }) => [
        stil.knopf,
        { width: kante, height: kante },
        disabled && [stil.blass, { borderColor: F.linie }],
        pressed && stil.gedrueckt,
      ]}
    >
      {disabled ? null : <Farbverlauf />}
      <Icon name={icon} size={einfach ? 28 : 22} color={disabled ? F.nebel : '#fff'} />
    </Pressable>
  )
}

const stil = StyleSheet.create({
  knopf: { borderRadius: R.pille, alignItems: 'center', justifyContent: 'center' },
  blass: { borderWidth: 1 },
  gedrueckt: { transform: [{ scale: 0.92 }] },
})
