import { type Href, useRouter } from 'expo-router'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { t } from '../../texte'
import { F } from '../../thema'
import { Icon } from '../Icon'
import { zurueckOder } from './zurueckOder'

interface Props {
  titel: string
  unter?: string
  rechts?: ReactNode
  zurueck?: Href
}

/** The header of a screen on top of another; `zurueck` leads on where none lies below. */
export function Unterkopf({ titel, unter, rechts, zurueck = '/(tabs)/entdecken' }: Props) {
  const router = useRouter()
  return (
    <View style={[stil.kopf, { borderBottomColor: F.linie }]}>
      <Pressable
        role="button"
        aria-label={t('g.zurueck', 'Zurück')}
        onPress={() => zurueckOder(router, zurueck)}
        style={stil.pfeil}
      >
        <Icon name="chevron-back" size={26} color={F.milch} />
      </Pressable>
      <View style={stil.text}>
        <Text role="heading" numberOfLines={1} style={[stil.titel, { color: F.milch }]}>
          {titel}
        </Text>
        {unter && (
          <Text numberOfLines={1} style={[stil.unter, { color: F.nebel }]}>
            {unter}
          </Text>
        )}
      </View>
      {rechts}
    </View>
  )
}

const stil = StyleSheet.create({
  kopf: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
  },
  // A wide tap area that takes no room; `hitSlop` does nothing in a browser.
  pfeil: { padding: 12, margin: -12 },
  text: { flex: 1 },
  titel: { fontSize: 18, fontWeight: '800' },
  unter: { fontSize: 12 },
})
