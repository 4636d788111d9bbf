import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Antwortfelder } from '@/chats/beilage/seiten/Antwortfelder'
import { FRAGE_MAX } from '@/chats/grenzen'
import { verwerfenFragen } from '@/media/senden/verwerfenFragen'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Chip } from '@/shell/kit/feld/Chip'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { fristText } from './fristText'
import { RAUMUMFRAGE_STUNDEN } from './typen'

interface Props {
  raumId: string
  onZu: () => void
  onFertig: () => void
}

/** Asks the room a question, with a few answers to choose from. */
export function UmfrageBlatt({ raumId, onZu, onFertig }: Props) {
  const [frage, setFrage] = useState('')
  const [felder, setFelder] = useState(['', '', ''])
  const [stunden, setStunden] = useState(48)
  const { tu, laeuft, fehler } = useTun()
  const versuch = useVersuch()
  const antworten = felder.map((eine) => eine.trim()).filter(Boolean)
  useLaeuft(true)

  const schliessen = async () => {
    if ((!frage.trim() && !antworten.length) || (await verwerfenFragen())) onZu()
  }

  const starten = () =>
    void tu(async () => {
      const umfrage = { frage: frage.trim(), antworten, dauer_stunden: stunden }
      // The reply to the first try may have been lost.
      const name = versuch(JSON.stringify(umfrage))
      await api(pfad`/me/kunden-raeume/${raumId}/umfragen`, 'POST', umfrage, { name })
      onFertig()
    })

  return (
    <Blatt
      offen
      hoch
      titel={t('anl.u_titel', 'Abstimmung im Raum')}
      onClose={() => void schliessen()}
      fuss={
        <View style={stil.gruppe}>
          {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
          <Knopf
            titel={t('anl.u_starten', 'Abstimmung starten')}
            disabled={frage.trim().length < 5 || antworten.length < 2}
            laedt={laeuft}
            onPress={starten}
          />
        </View>
      }
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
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
        <View role="radiogroup" aria-label={t('anl.frist', 'Abstimmen bis')} style={stil.reihe}>
          {RAUMUMFRAGE_STUNDEN.map((eine) => (
            <Chip
              key={eine}
              rolle="radio"
              an={eine === stunden}
              text={fristText(eine)}
              onPress={() => setStunden(eine)}
            />
          ))}
        </View>
        <Schrift art="neben" farbe="nebel">
          {t(
            'anl.u_regel',
            'Jede Stimme ist endgültig. Das Ergebnis sehen alle am Ende — wer wie gestimmt hat, nie.',
          )}
        </Schrift>
      </Blattrolle>
    </Blatt>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  gruppe: { gap: ABSTAND.s },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
