import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { GEDULD_S, useNach } from '@/shell/useNach'

/** Stands where the picture will, or says why it won't. */
export function NochNichtDa({ grund = '' }: { grund?: string }) {
  const langsam = useNach(GEDULD_S)
  if (grund)
    return (
      <View role="alert" style={stil.mitte}>
        <Schrift farbe="#ffffff" style={stil.text}>
          {grund}
        </Schrift>
      </View>
    )
  if (!langsam) return null
  return (
    <View role="progressbar" aria-label={t('app.laedt', 'Lädt …')} style={stil.mitte}>
      <ActivityIndicator aria-hidden size="large" color="#fff" />
    </View>
  )
}

const stil = StyleSheet.create({
  mitte: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: ABSTAND.xxl,
    pointerEvents: 'none',
  },
  text: { textAlign: 'center' },
})
