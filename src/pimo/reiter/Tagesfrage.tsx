import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import type { Datensatz } from '@/shell/daten/useDaten'
import { Pille } from '@/shell/kit/feld/Pille'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Tagesfrage as Frage } from '../typen'

/** A small question a day, whose answer others see on the member's card. */
export function Tagesfrage({ datensatz }: { datensatz: Datensatz<Frage> }) {
  const { stand, aendern, fehler } = useAendern(datensatz)
  if (!stand) return null

  const antworten = (antwort: string) =>
    aendern(
      () => api<Frage>('/me/tagesfrage', 'POST', { antwort }),
      (bisher) => ({ ...bisher, antwort }),
    )
  return (
    <Karte titel={t('app.frage_des_tages', 'Frage des Tages')} icon="help-circle">
      <Schrift art="blatt">{stand.frage}</Schrift>
      <View role="radiogroup" aria-label={stand.frage} style={stil.antworten}>
        {stand.optionen.map((antwort) => (
          <Pille
            key={antwort}
            rolle="radio"
            text={antwort}
            an={antwort === stand.antwort}
            onPress={() => antworten(antwort)}
          />
        ))}
      </View>
      <Schrift art="klein" farbe="nebel">
        {t('ent.tagesfrage_karte', 'steht auf deiner Karte')}
      </Schrift>
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </Karte>
  )
}

const stil = StyleSheet.create({ antworten: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s } })
