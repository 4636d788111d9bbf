import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { t } from '@/shell/texte'
import type { Kreativ, Saison } from '../../kreativ/typen'
import { Farbwahl } from '../Farbwahl'
import { Streifen } from '../Streifen'
import { Wahlchip } from '../Wahlchip'

interface Props {
  k: Kreativ
  saison: Saison
  onText: (text: string, farbe: string, stil?: string) => void
}

/** Writes on the picture. Style and colour hold for the texts that follow. */
export function TextFeld({ k, saison, onText }: Props) {
  const [text, setText] = useState('')
  const [farbe, setFarbe] = useState('#ffffff')
  const [schrift, setSchrift] = useState('')
  const { an, wahl } = k

  function dazu(worte = text) {
    if (!worte.trim()) return
    onText(worte, farbe, schrift)
    setText('')
  }

  return (
    <View style={stil.feld}>
      <View style={stil.zeile}>
        <View style={stil.eingabe}>
          <Eingabe
            aria-label={t('ew.text_platz', 'Schreib etwas …')}
            placeholder={t('ew.text_platz', 'Schreib etwas …')}
            value={text}
            onChangeText={setText}
            maxLength={200}
            onSubmitEditing={() => dazu()}
          />
        </View>
        <Wahlchip text={t('ew.dazu', 'Hinzufügen')} onPress={() => dazu()} />
      </View>
      {an && wahl.schrift.length ? (
        <Streifen>
          {wahl.schrift.map(({ id, name }) => {
            const diese = id === 'klassisch' ? '' : id
            return <Wahlchip key={id} text={name} an={diese === schrift} onPress={() => setSchrift(diese)} />
          })}
          {saison.an && saison.gruss ? (
            <Wahlchip
              text={`✨ ${t('sk.vorlage_gruss', 'Saison-Gruss')}`}
              onPress={() => dazu(saison.gruss)}
            />
          ) : null}
        </Streifen>
      ) : null}
      <Farbwahl farbe={farbe} onWahl={setFarbe} />
    </View>
  )
}

const stil = StyleSheet.create({
  feld: { gap: 6 },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  eingabe: { flex: 1 },
})
