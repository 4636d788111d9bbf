import { StyleSheet, View } from 'react-native'
import { sg, useEinfach } from '../einfach/einfach'
import { F, type Palette } from '../thema'
import { Icon, type IconName } from './Icon'
import { Schrift } from './Schrift'

interface Art {
  farbe: keyof Palette
  grund: keyof Palette
  icon: IconName
}

const INFO: Art = { farbe: 'nebel', grund: 'pflaumeHell', icon: 'information-circle' }

const ARTEN: Record<string, Art> = {
  fehler: { farbe: 'rotText', grund: 'pflaumeHell', icon: 'alert-circle' },
  ok: { farbe: 'minzeText', grund: 'pflaumeHell', icon: 'checkmark-circle' },
  warn: { farbe: 'warnText', grund: 'warnBg', icon: 'warning' },
}

/** A notice in the page: "fehler", "ok", "warn", or plain information for every other kind. */
export function Hinweis({ text, art = 'info' }: { text: string; art?: string }) {
  const { farbe, grund, icon } = ARTEN[art] ?? INFO
  const groesse = sg(18, useEinfach())
  return (
    <View
      role={art === 'fehler' ? 'alert' : undefined}
      aria-live="polite"
      style={[stil.hinweis, { backgroundColor: F[grund] }]}
    >
      <Icon name={icon} size={groesse} color={F[farbe]} />
      <Schrift art="neben" farbe={farbe} style={stil.text}>
        {text}
      </Schrift>
    </View>
  )
}

const stil = StyleSheet.create({
  hinweis: { flexDirection: 'row', alignItems: 'flex-start', gap: 10, padding: 12, borderRadius: 14 },
  text: { flex: 1 },
})
