import { StyleSheet, View } from 'react-native'
import { t } from '@/shell/texte'

const FARBEN = ['#ff6b6b', '#ffb347', '#c9e265', '#1fbf6a']
const HOEHEN = [6, 11, 16]

/** How good the connection is, from 0 to 3. */
export const Balken = ({ stufe }: { stufe: number }) => (
  <View
    role="img"
    aria-label={t('aq.qualitaet', 'Verbindungsqualität: {n} von 3', { n: stufe })}
    style={stil.reihe}
  >
    {HOEHEN.map((height, i) => (
      <View
        key={height}
        style={[
          stil.balken,
          { height, backgroundColor: i < stufe ? FARBEN[stufe] : 'rgba(255,255,255,.25)' },
        ]}
      />
    ))}
  </View>
)

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', alignItems: 'flex-end', gap: 3 },
  balken: { width: 5, borderRadius: 2 },
})
