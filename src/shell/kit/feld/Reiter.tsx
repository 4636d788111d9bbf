import { StyleSheet, Text, View } from 'react-native'
import { F, R } from '../../thema'
import { Farbverlauf } from '../bild/Farbverlauf'
import { Wahl } from './Wahl'

interface Props<K extends string> {
  werte: readonly (readonly [schluessel: K, label: string])[]
  aktiv: K
  onWahl: (schluessel: K) => void
}

export function Reiter<K extends string>({ werte, aktiv, onWahl }: Props<K>) {
  return (
    <View role="tablist" style={[stil.leiste, { backgroundColor: F.pflaume, borderColor: F.linie }]}>
      {werte.map(([schluessel, label]) => {
        const an = schluessel === aktiv
        return (
          <Wahl key={schluessel} rolle="tab" an={an} onPress={() => onWahl(schluessel)} style={stil.teil}>
            {an && <Farbverlauf />}
            <Text numberOfLines={1} style={[stil.text, an ? stil.aktiv : { color: F.nebel }]}>
              {label}
            </Text>
          </Wahl>
        )
      })}
    </View>
  )
}

const stil = StyleSheet.create({
  leiste: { flexDirection: 'row', marginHorizontal: 16, padding: 4, borderWidth: 1, borderRadius: R.pille },
  teil: {
    flex: 1,
    minHeight: 36,
    paddingHorizontal: 8,
    borderRadius: R.pille,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: 13, fontWeight: '700' },
  aktiv: { color: '#fff', fontWeight: '800' },
})
