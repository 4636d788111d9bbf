import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { KERN, laenderSuchen, landName } from '../laender'
import { t } from '../texte'
import { F } from '../thema'
import { Eingabe } from './Eingabe'
import { Pille } from './Pille'

interface Props {
  /** The chosen country's code. */
  wert: string
  setzen: (code: string) => void
}

/** The countries most members live in, and a search for all others. */
export function Landwahl({ wert, setzen }: Props) {
  const [suche, setSuche] = useState('')
  const treffer = laenderSuchen(suche)

  function waehlen(code: string) {
    setzen(code)
    setSuche('')
  }

  return (
    <View style={stil.wahl}>
      <View style={stil.reihe}>
        {(KERN.includes(wert) ? KERN : [...KERN, wert]).map((code) => (
          <Pille key={code} text={landName(code)} an={code === wert} onPress={() => setzen(code)} />
        ))}
      </View>
      <Eingabe
        aria-label={t('land.suchen', 'Land suchen …')}
        placeholder={t('land.suchen', 'Land suchen …')}
        value={suche}
        onChangeText={setSuche}
        autoCorrect={false}
      />
      {treffer.length ? (
        <View style={stil.reihe}>
          {treffer.map(({ code, name }) => (
            <Pille key={code} text={name} an={code === wert} onPress={() => waehlen(code)} />
          ))}
        </View>
      ) : null}
      {suche.trim() && !treffer.length ? (
        <Text style={{ color: F.nebel }}>{t('land.keiner', 'Kein Land gefunden')}</Text>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  wahl: { gap: 10 },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
})
