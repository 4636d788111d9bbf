import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'

interface Props {
  emoji: string
  farbe: string
  /** Something is going on there. */
  aktion: boolean
}

export const Partnernadel = ({ emoji, farbe, aktion }: Props) => (
  <View style={stil.kasten}>
    <View style={[stil.scheibe, { backgroundColor: farbe }]}>
      <Schrift groesse={15}>{emoji}</Schrift>
    </View>
    {aktion ? (
      <View style={stil.marke}>
        <Schrift groesse={10} staerke={800} farbe="#c81e1e">
          %
        </Schrift>
      </View>
    ) : null}
  </View>
)

export const Haufennadel = ({ n, farbe }: { n: number; farbe: string }) => (
  <View style={[stil.haufen, { backgroundColor: farbe }]}>
    <Schrift groesse={n > 99 ? 12 : 14} staerke={800} farbe="#ffffff" numberOfLines={1}>
      {n}
    </Schrift>
  </View>
)

const mitte = { alignItems: 'center', justifyContent: 'center', borderColor: '#ffffff' } as const

const stil = StyleSheet.create({
  kasten: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  scheibe: { ...mitte, width: 34, height: 34, borderRadius: 17, borderWidth: 2 },
  haufen: { ...mitte, width: 44, height: 44, borderRadius: 22, borderWidth: 3 },
  marke: {
    ...mitte,
    position: 'absolute',
    top: 0,
    right: 0,
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: '#ffffff',
  },
})
