import { StyleSheet, View } from 'react-native'
import { t } from '../../texte'

/** Lies over a picture that is on its way: how much of it has left. */
export const Sendebalken = ({ prozent }: { prozent: number }) => (
  <View
    role="progressbar"
    aria-label={t('app.wird_gesendet', 'Wird gesendet')}
    aria-valuenow={prozent}
    aria-valuemin={0}
    aria-valuemax={100}
    style={stil.schleier}
  >
    <View style={stil.bahn}>
      <View style={[stil.balken, { width: `${prozent}%` }]} />
    </View>
  </View>
)

const stil = StyleSheet.create({
  schleier: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: 'rgba(10,4,14,.45)' },
  bahn: { height: 4, marginHorizontal: 16, borderRadius: 2, backgroundColor: 'rgba(255,255,255,.3)' },
  balken: { height: 4, borderRadius: 2, backgroundColor: '#fff' },
})
