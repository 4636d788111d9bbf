import { StyleSheet, View } from 'react-native'
import { EINFACH_TIPP, useEinfach } from '@/shell/einfach/einfach'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { F, R } from '@/shell/thema'

interface Props {
  zeiten: readonly number[]
  wert: number
  text: (zeit: number) => string
  onWahl: (zeit: number) => void
}

/** How long it shall last. Quieter than a `Chip`: the one thing that glows is the button below. */
export function Zeitwahl({ zeiten, wert, text, onWahl }: Props) {
  const einfach = useEinfach()
  return (
    <View role="radiogroup" style={stil.reihe}>
      {zeiten.map((zeit) => {
        const an = zeit === wert
        return (
          <Wahl
            key={zeit}
            rolle="radio"
            an={an}
            onPress={() => onWahl(zeit)}
            style={[
              stil.zeit,
              einfach && stil.einfach,
              { backgroundColor: F.nacht, borderColor: an ? F.korallText : F.linie },
            ]}
          >
            <Schrift art="neben" staerke={600} farbe={an ? 'korall' : 'nebel'}>
              {text(zeit)}
            </Schrift>
          </Wahl>
        )
      })}
    </View>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  zeit: { paddingVertical: ABSTAND.s, paddingHorizontal: ABSTAND.m, borderRadius: R.pille, borderWidth: 1 },
  einfach: { minHeight: EINFACH_TIPP, justifyContent: 'center' },
})
