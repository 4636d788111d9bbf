import { StyleSheet, View } from 'react-native'
import { useTipp } from '../../einfach/einfach'
import { F, R } from '../../thema'
import { Farbverlauf } from '../bild/Farbverlauf'
import { Schrift } from '../Schrift'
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
  const flexBasis = useTipp()
  const zahlen = Array.from({ length: max - min + 1 }, (_, i) => min + i)
  return (
    <View style={stil.skala}>
      <View style={stil.reihe}>
        <Schrift art="klein" farbe="nebel" style={stil.ende}>
          {links}
        </Schrift>
        <Schrift art="klein" farbe="nebel" style={stil.ende}>
          {rechts}
        </Schrift>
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
              dicht
              an={an}
              onPress={() => onChange(zahl)}
              style={[stil.stufe, { flexBasis }, !an && grund]}
            >
              {an && <Farbverlauf rand={1} abwaerts />}
              <Schrift art="neben" staerke={an ? 800 : 700} farbe={an ? '#fff' : 'nebel'}>
                {zahl}
              </Schrift>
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
  ende: { flexShrink: 1 },
  // Long scales shrink their circles to stay in one row.
  stufe: {
    flexShrink: 1,
    aspectRatio: 1,
    borderRadius: R.pille,
    borderWidth: 1,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
})
