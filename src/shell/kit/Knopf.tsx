import { ActivityIndicator, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { EINFACH_TIPP, sg, useEinfach } from '../einfach/einfach'
import { TIPP } from '../masse'
import { F, R } from '../thema'
import { Farbverlauf } from './bild/Farbverlauf'
import { Icon, type IconName } from './Icon'
import { Schrift } from './Schrift'

interface Props {
  titel: string
  onPress?: () => void
  leise?: boolean
  klein?: boolean
  laedt?: boolean
  disabled?: boolean
  icon?: IconName
  style?: StyleProp<ViewStyle>
}

export function Knopf({ titel, onPress, leise, klein, laedt, disabled, icon, style }: Props) {
  // One look for all that can't be tapped now, readable on both palettes.
  const blass = disabled && !laedt
  const verlauf = !leise && !blass
  const einfach = useEinfach()
  const minHeight = einfach ? EINFACH_TIPP : TIPP
  const farbe = verlauf ? '#fff' : blass ? F.nebel : F.milch
  const grund = verlauf
    ? { borderColor: 'transparent', boxShadow: `0 6px 12px ${F.korall}59` }
    : { borderColor: F.linie, backgroundColor: blass ? 'transparent' : F.pflaumeHell }
  return (
    <Pressable
      role="button"
      aria-label={titel}
      aria-busy={laedt}
      disabled={disabled || laedt}
      onPress={onPress}
      style={({ pressed }) => [
        stil.knopf,
        klein && stil.knopfKlein,
        { minHeight },
        grund,
        pressed && stil.gedrueckt,
        style,
      ]}
    >
      {verlauf && <Farbverlauf rand={1} />}
      {/* Hidden, not gone, while loading: the button keeps its width. */}
      <View style={[stil.inhalt, laedt && stil.unsichtbar]}>
        {icon && <Icon name={icon} size={sg(klein ? 15 : 18, einfach)} color={farbe} />}
        <Schrift
          groesse={klein ? 13 : 16}
          staerke={700}
          farbe={verlauf ? '#fff' : blass ? 'nebel' : 'milch'}
          // Words on two lines begin beside their sign, instead of leaving it alone at the edge.
          style={[stil.titel, !icon && stil.mittig]}
        >
          {titel}
        </Schrift>
      </View>
      {laedt && <ActivityIndicator aria-hidden color={farbe} style={StyleSheet.absoluteFill} />}
    </Pressable>
  )
}

const stil = StyleSheet.create({
  knopf: {
    maxWidth: '100%',
    paddingVertical: 14,
    paddingHorizontal: 22,
    borderRadius: R.pille,
    borderWidth: 1,
    justifyContent: 'center',
  },
  knopfKlein: { paddingVertical: 8, paddingHorizontal: 14 },
  gedrueckt: { transform: [{ scale: 0.97 }] },
  inhalt: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  unsichtbar: { opacity: 0 },
  titel: { flexShrink: 1 },
  mittig: { textAlign: 'center' },
})
