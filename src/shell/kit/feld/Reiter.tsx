import { StyleSheet, View } from 'react-native'
import { RAND } from '../../masse'
import { F, R } from '../../thema'
import { Farbverlauf } from '../bild/Farbverlauf'
import { Schrift } from '../Schrift'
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
            <Schrift numberOfLines={1} groesse={13} staerke={an ? 800 : 700} farbe={an ? '#fff' : 'nebel'}>
              {label}
            </Schrift>
          </Wahl>
        )
      })}
    </View>
  )
}

const stil = StyleSheet.create({
  leiste: { flexDirection: 'row', marginHorizontal: RAND, padding: 4, borderWidth: 1, borderRadius: R.pille },
  // Longer words get more room: four of them fit a phone in French.
  teil: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 36,
    paddingHorizontal: 6,
    borderRadius: R.pille,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
