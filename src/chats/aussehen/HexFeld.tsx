/*
 * Takes a colour as typed text, with a round sample beside it. Typing changes only the local
 * state; `onFertig` hears of it on the button or the enter key, and only once the text is a valid
 * colour.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Knopf } from '@/shell/kit/Knopf'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { istEigeneFarbe } from './eigeneFarbe'

interface Props {
  wert: string
  onFertig: (farbe: string) => void
}

/** A colour by its number, for whoever knows exactly which one it shall be. */
export function HexFeld({ wert, onFertig }: Props) {
  // A value that is not a colour of the member's own leaves the field empty.
  const eigene = istEigeneFarbe(wert) ? wert : ''
  const [stand, setStand] = useState({ eigene, text: eigene })
  // Resets the text during drawing when the value changes from outside, so the old text is not
  // seen first. Typing keeps `eigene` as it was and so does not set this off; after a reset both
  // are equal, which ends the repeat.
  if (stand.eigene !== eigene) setStand({ eigene, text: eigene })
  const { text } = stand
  const gilt = istEigeneFarbe(text)
  // Needs no check of its own, as both ways here are shut while `gilt` is false. `#8B3DFF` is
  // handed on as `#8b3dff`.
  const fertig = () => onFertig(text.toLowerCase())
  return (
    <View style={stil.zeile}>
      <View style={[stil.probe, { borderColor: F.linie }, gilt && { backgroundColor: text }]} />
      <View style={stil.feld}>
        <Eingabe
          aria-label={t('ds.eigene', 'Eigene Farbe')}
          placeholder="#8b3dff"
          maxLength={7}
          autoCapitalize="none"
          autoCorrect={false}
          value={text}
          onChangeText={(neu) => setStand({ eigene, text: neu.trim() })}
          onSubmitEditing={gilt ? fertig : undefined}
        />
      </View>
      <Knopf klein leise titel={t('ds.eigene_ok', 'Übernehmen')} disabled={!gilt} onPress={fertig} />
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  probe: { width: 28, height: 28, borderRadius: 14, borderWidth: 1 },
  feld: { flex: 1, minHeight: TIPP },
})
