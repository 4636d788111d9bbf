import { router, usePathname } from 'expo-router'
import { useSyncExternalStore } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { bleibend } from '@/shell/wege/bleibend'

const HOEHE = 44

/** Leads back to a running call from wherever a notification has led. The screen below makes room for it. */
export function ZumAnruf() {
  const ort = useSyncExternalStore(bleibend.hoeren, bleibend.ort, bleibend.ort)
  const { top } = useSafeAreaInsets()
  const imAnruf = /^\/(gruppen)?anruf$/.test(usePathname())
  if (!ort || imAnruf) return null
  return (
    <View style={stil.platz}>
      {/* It reaches into what each screen leaves free for the status bar. */}
      <Pressable
        role="button"
        onPress={() => router.dismissTo(ort)}
        style={[stil.balken, { height: top + HOEHE, paddingTop: top }]}
      >
        <Icon name="call" size={18} color="#fff" />
        <Schrift art="neben" staerke={700} farbe="#fff" numberOfLines={1}>
          {t('gc.zum_anruf', 'Zurück zum Anruf')}
        </Schrift>
      </Pressable>
    </View>
  )
}

const stil = StyleSheet.create({
  platz: { height: HOEHE, zIndex: 1 },
  balken: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ABSTAND.s,
    // White can be read on this shade in both themes.
    backgroundColor: '#15803d',
  },
})
