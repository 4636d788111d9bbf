import { router, usePathname } from 'expo-router'
import { useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { bleibend } from '@/shell/wege/bleibend'
import { Anrufknopf } from '../Anrufknopf'

/** Above the tab bar, and the field in which one writes. */
const UNTEN = 96

/** Leads back to a running call from wherever a notification has led. */
export function ZumAnruf() {
  const ort = useSyncExternalStore(bleibend.hoeren, bleibend.ort, bleibend.ort)
  const { bottom } = useSafeAreaInsets()
  const imAnruf = /^\/(gruppen)?anruf$/.test(usePathname())
  if (!ort || imAnruf) return null
  return (
    <View style={[stil.ort, { bottom: bottom + UNTEN }]}>
      <Anrufknopf
        art="annehmen"
        icon="call"
        label={t('gc.zum_anruf', 'Zurück zum Anruf')}
        onPress={() => router.dismissTo(ort)}
      />
    </View>
  )
}

const stil = StyleSheet.create({ ort: { position: 'absolute', right: RAND, padding: ABSTAND.xs } })
