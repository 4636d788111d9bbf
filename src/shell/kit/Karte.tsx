import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { F } from '../thema'
import { Icon, type IconName } from './Icon'
import { Schrift } from './Schrift'

interface Props {
  children?: ReactNode
  titel?: string
  icon?: IconName
  style?: StyleProp<ViewStyle>
}

export function Karte({ children, titel, icon, style }: Props) {
  return (
    <View style={[stil.karte, { backgroundColor: F.pflaume }, style]}>
      {titel && (
        <View style={stil.kopf}>
          {icon && (
            <View style={[stil.kreis, { backgroundColor: `${F.korall}24` }]}>
              <Icon name={icon} size={16} color={F.korallText} />
            </View>
          )}
          <Schrift role="heading" aria-level={2} groesse={18} staerke={800} style={stil.titel}>
            {titel}
          </Schrift>
        </View>
      )}
      {children}
    </View>
  )
}

const stil = StyleSheet.create({
  karte: { gap: 10, padding: 18, borderRadius: 18, borderWidth: 1, borderColor: 'rgba(255,255,255,.05)' },
  kopf: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  kreis: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // A browser would keep its longest word in one piece.
  titel: { flexShrink: 1, minWidth: 0 },
})
