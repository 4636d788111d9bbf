import { StyleSheet, View } from 'react-native'
import { RAND } from '../../masse'
import { F, R } from '../../thema'
import { Farbverlauf } from '../bild/Farbverlauf'
import { Rollreihe } from '../Rollreihe'
import { Schrift } from '../Schrift'
import { Wahl } from './Wahl'

interface Props<K extends string> {
  werte: readonly (readonly [schluessel: K, label: string])[]
  aktiv: K
  onWahl: (schluessel: K) => void
}

export function Reiter<K extends string>({ werte, aktiv, onWahl }: Props<K>) {
  return (
    <View style={[stil.leiste, { backgroundColor: F.pflaume, borderColor: F.linie }]}>
      <Rollreihe contentContainerStyle={stil.rolle}>
        <View role="tablist" style={stil.reihe}>
          {werte.map(([schluessel, label]) => {
            const an = schluessel === aktiv
            return (
              <Wahl key={schluessel} rolle="tab" an={an} onPress={() => onWahl(schluessel)} style={stil.teil}>
                {an && <Farbverlauf />}
                <Schrift
                  numberOfLines={1}
                  groesse={13}
                  staerke={an ? 800 : 700}
                  farbe={an ? '#fff' : 'nebel'}
                >
                  {label}
                </Schrift>
              </Wahl>
            )
          })}
        </View>
      </Rollreihe>
    </View>
  )
}

const stil = StyleSheet.create({
  leiste: { marginHorizontal: RAND, padding: 4, borderWidth: 1, borderRadius: R.pille, overflow: 'hidden' },
  rolle: { flexGrow: 1 },
  reihe: { flexDirection: 'row', flexGrow: 1 },
  // Longer words get more room. Where four of them don't fit, as in French on a small phone, the row rolls.
  teil: {
    flexGrow: 1,
    minHeight: 36,
    paddingHorizontal: 6,
    borderRadius: R.pille,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
