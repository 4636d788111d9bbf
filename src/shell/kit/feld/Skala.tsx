import { StyleSheet, Text, View } from 'react-native'
import { F } from '../../thema'
import { Farbverlauf } from '../bild/Farbverlauf'
import { Wahl } from './Wahl'

interface Props {
  wert?: number | null
  onChange: (zahl: number) => void
  min?: number
  max?: number
  links?: string
  rechts?: string
}

export function Skala({ wert, onChange, min = 1, max = 5, links, rechts }: Props) {
  const zahlen = Array.from({ length: max - min + 1 }, (_, i) => min + i)
  return (
    <View style={stil.skala}>
      <View style={stil.reihe}>
        <Text style={[stil.ende, { color: F.nebel }]}>{links}</Text>
        <Text style={[stil.ende, { color: F.nebel }]}>{rechts}</Text>
      </View>
      <View role="radiogroup" aria-label={`${links} – ${rechts}`} style={stil.reihe}>
        {zahlen.map((zahl) => {
          const an = zahl === wert
          const vorher = wert != null && zahl < wert
          const grund = { borderColor: F.linie, backgroundColor: vorher ? F.pflaumeHell : F.nacht }
          return (
            <Wahl
              key={zahl}
              rolle="radio"
              an={an}
              onPress={() => onChange(zahl)}
              style={[stil.stufe, !an && grund]}
            >
              {an && <Farbverlauf rand={1} abwaerts />}
              <Text style={an ? stil.gewaehlt : [stil.zahl, { color: F.nebel }]}>{zahl}</Text>
            </Wahl>
          )
        })}
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  skala: { gap: 8 },
  reihe: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  ende: { flexShrink: 1, fontSize: 12 },
  // Long scales shrink their circles to stay in one row.
  stufe: {
    flexBasis: 44,
    flexShrink: 1,
    aspectRatio: 1,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
  zahl: { fontWeight: '700' },
  gewaehlt: { color: '#fff', fontWeight: '800' },
})
