import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Antwortfelder } from '@/chats/beilage/seiten/Antwortfelder'
import { FRAGE_MAX } from '@/chats/grenzen'
import { pfad } from '@/shell/daten/pfad'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { RAUMUMFRAGE_STUNDEN } from '../../grenzen'
import { fristText } from './fristText'
import { type BlattProps, Sendeblatt } from './Sendeblatt'
import type { Raumumfragen } from './typen'

/** Asks the room a question, with a few answers to choose from. */
export function UmfrageBlatt({ raumId, ...blatt }: BlattProps) {
  const [frage, setFrage] = useState('')
  const [felder, setFelder] = useState(['', '', ''])
  const [stunden, setStunden] = useState(48)
  const antworten = felder.map((eine) => eine.trim()).filter(Boolean)

  return (
    <Sendeblatt
      {...blatt}
      titel={t('anl.u_titel', 'Abstimmung im Raum')}
      knopf={t('anl.u_starten', 'Abstimmung starten')}
      was={{ frage: frage.trim(), antworten, dauer_stunden: stunden }}
      weg={pfad`/me/kunden-raeume/${raumId}/umfragen`}
      dortIst={({ laufend = [] }: Raumumfragen) => laufend.some((u) => u.frage === frage.trim())}
      fertig={frage.trim().length >= 5 && antworten.length >= 2}
      begonnen={frage.trim() !== '' || antworten.length > 0}
    >
      <Eingabe
        label={t('cb.u_frage', 'Frage')}
        placeholder={t('anl.u_platz', 'z. B. Wohin am Samstag?')}
        maxLength={FRAGE_MAX}
        value={frage}
        onChangeText={setFrage}
      />
      <View style={stil.gruppe}>
        <Antwortfelder antworten={felder} setzen={setFelder} mehr={t('anl.u_antwort', 'Antwort')} />
      </View>
      <Chipwahl
        name={t('anl.frist', 'Abstimmen bis')}
        werte={RAUMUMFRAGE_STUNDEN.map((eine) => [eine, fristText(eine)])}
        wert={stunden}
        onWahl={setStunden}
      />
      <Schrift art="neben" farbe="nebel">
        {t(
          'anl.u_regel',
          'Jede Stimme ist endgültig. Das Ergebnis sehen alle am Ende — wer wie gestimmt hat, nie.',
        )}
      </Schrift>
    </Sendeblatt>
  )
}

const stil = StyleSheet.create({
  gruppe: { gap: ABSTAND.s },
})
