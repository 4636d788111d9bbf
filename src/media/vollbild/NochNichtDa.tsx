import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'

/** Stands where the picture will, or says why it won't. */
export const NochNichtDa = ({ grund }: { grund: string }) =>
  grund ? (
    <View role="alert" style={stil.mitte}>
      <Schrift farbe="#ffffff" style={stil.text}>
        {grund}
      </Schrift>
    </View>
  ) : (
    <View role="progressbar" aria-label={t('app.laedt', 'Lädt …')} style={stil.mitte}>
      <ActivityIndicator aria-hidden size="large" color="#fff" />
    </View>
  )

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
