import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { F } from '../thema'
import { Icon, type IconName } from './Icon'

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
            <View style={stil.kreis}>
              <Icon name={icon} size={16} color={F.korall} />
            </View>
          )}
          <Text role="heading" aria-level={2} style={[stil.titel, { color: F.milch }]}>
            {titel}
          </Text>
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
    backgroundColor: 'rgba(255,79,122,.14)',
  },
  titel: { flexShrink: 1, fontSize: 18, fontWeight: '800' },
})
