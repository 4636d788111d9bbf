import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { geschrieben } from '@/shell/schreibweise/zeit'

const MAL = 10

/** Who looks at it, and when, all over the picture: whoever takes a photo of it passes that on too. */
export function Wasserzeichen() {
  const name = useKonto().me?.display_name || 'VELUN'
  const heute = geschrieben(new Date().toISOString(), { day: '2-digit', month: '2-digit', year: 'numeric' })
  return (
    <View aria-hidden style={stil.ebene}>
      {Array.from({ length: MAL }, (_, i) => (
        <Schrift key={i} groesse={14} staerke={800} farbe="#ffffff" style={stil.text}>
          {name} · {heute}
        </Schrift>
      ))}
    </View>
  )
}

const stil = StyleSheet.create({
  ebene: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '-30%',
    width: '160%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'space-around',
    justifyContent: 'space-around',
    opacity: 0.16,
    transform: [{ rotate: '-24deg' }],
    pointerEvents: 'none',
  },
  text: { margin: 14 },
})
