import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions, type ViewInstance } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { F } from '@/shell/thema'

export interface RundAktionProps {
  text: string
  /** For the screen reader. */
  label: string
  bg: string
  farbe: string
  gross?: boolean
  disabled?: boolean
  onPress: () => void
  ref?: Ref<ViewInstance>
}

const ICONS: Record<string, IconName> = {
  '✕': 'close',
  '♥': 'heart',
  '★': 'star',
  '✓': 'checkmark',
  '→': 'arrow-forward',
}

/** One of the round buttons that answer for the card above them. */
export function RundAktion({ text, label, bg, farbe, gross, disabled, onPress, ref }: RundAktionProps) {
  const icon = ICONS[text]
  // On a small phone three of them still stand in the middle.
  const eng = useWindowDimensions().width < 350
  const groesse = (gross ? 78 : 64) - (eng ? 10 : 0)
  const verlauf = bg === F.korall
  const schein = verlauf ? `${F.korall}73` : bg === F.violett ? `${F.violett}66` : 'rgba(0,0,0,.3)'
  return (
    <Tippflaeche
      ref={ref}
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        stil.knopf,
        { width: groesse, height: groesse, backgroundColor: bg, boxShadow: `0 6px 16px ${schein}` },
        !verlauf && stil.rand,
        pressed && stil.gedrueckt,
      ]}
    >
      {verlauf && <Farbverlauf />}
      {icon ? (
        <Icon name={icon} size={gross ? 34 : 32} color={farbe} />
      ) : (
        <Schrift allowFontScaling={false} groesse={17} staerke={800} style={{ color: farbe }}>
          {text}
        </Schrift>
      )}
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  knopf: { borderRadius: 39, alignItems: 'center', justifyContent: 'center' },
  rand: { borderWidth: 1, borderColor: 'rgba(255,255,255,.12)' },
  gedrueckt: { transform: [{ scale: 0.92 }] },
})
