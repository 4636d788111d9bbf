import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Karte } from '@/shell/kit/Karte'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { VORHABEN_MAX } from '../grenzen'

/** What the member has in mind, for Pimo to plan. */
export function PlanenKarte() {
  const gehen = useGehen()
  const [text, setText] = useState('')

  const planen = () => {
    const vorhaben = text.trim()
    setText('')
    gehen({ pathname: '/planen', params: vorhaben ? { text: vorhaben } : {} })
  }
  return (
    <Karte titel={t('planer.titel', 'Plan etwas mit PIMO')} icon="calendar">
      <Schrift art="neben" farbe="nebel">
        {t(
          'planer.unter',
          'Sag mir, was du vorhast: «Am Donnerstag mit Mia zu Mittag essen» oder «nächste Woche ein Kochkurs».',
        )}
      </Schrift>
      <View style={stil.zeile}>
        <View style={stil.feld}>
          <Eingabe
            placeholder={t('planer.platz', 'Was hast du vor?')}
            value={text}
            onChangeText={setText}
            maxLength={VORHABEN_MAX}
            returnKeyType="go"
            onSubmitEditing={() => text.trim() && planen()}
          />
        </View>
        <Rundknopf icon="arrow-forward" label={t('g.weiter', 'Weiter')} groesse={TIPP} onPress={planen} />
      </View>
    </Karte>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  feld: { flex: 1 },
})
