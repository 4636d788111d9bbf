import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { useZeittext } from '@/shell/schreibweise/useZeittext'
import { wann } from '@/shell/schreibweise/zeit'
import { Blase } from '../Blase'
import type { Fadenknopf, Fadennachricht } from '../typen'
import { istGetan, knoepfeVon, knopfText } from './knoepfe'

interface Props {
  nachricht: Fadennachricht
  /** Whether its buttons stand in it. */
  knoepfe: boolean
  onKnopf: (knopf: Fadenknopf) => void
}

export function Nachricht({ nachricht, knoepfe, onKnopf }: Props) {
  const { von, text, neu, bild_url } = nachricht
  const zeit = useZeittext(() => wann(nachricht.wann))
  const vonMir = von === 'du'
  const gezeigt = knoepfe ? knoepfeVon(nachricht) : []
  return (
    <Blase text={text} vonMir={vonMir} neu={neu}>
      {bild_url ? <Image source={bild_url} contentFit="cover" style={stil.bild} /> : null}
      {gezeigt.length ? (
        <View style={stil.knoepfe}>
          {gezeigt.map((knopf) => (
            <Knopf
              key={`${knopf.aktion} ${knopf.ziel}`}
              klein
              leise
              titel={knopfText(knopf)}
              disabled={istGetan(knopf)}
              onPress={() => onKnopf(knopf)}
            />
          ))}
        </View>
      ) : null}
      <Schrift art="klein" farbe={vonMir ? '#fff' : 'nebel'} style={stil.zeit}>
        {zeit}
      </Schrift>
    </Blase>
  )
}

const stil = StyleSheet.create({
  bild: { width: 240, height: 300, borderRadius: 12 },
  knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  zeit: { alignSelf: 'flex-end' },
})
