import { router } from 'expo-router'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Platz } from '../kit/bewegung/Platz'
import { Nacheinander } from '../kit/blatt/Nacheinander'
import { Schicht } from '../kit/blatt/Schicht'
import { GrossKnopf } from '../kit/GrossKnopf'
import { Hinweis } from '../kit/Hinweis'
import { Karte } from '../kit/Karte'
import { t } from '../texte'
import { F } from '../thema'
import { useEinfachUnbekannt } from './einfach'
import { useEinfachSetzen } from './useEinfachSetzen'

/** Asks whether the member would like simple mode. */
export function EinfachFrage() {
  const unbekannt = useEinfachUnbekannt()
  const { setzen, laeuft, fehler } = useEinfachSetzen()
  const { top, bottom } = useSafeAreaInsets()

  async function ja() {
    if (await setzen(true)) router.navigate('/(tabs)/matches')
  }
  const nein = () => setzen(false)
  const frage = t('ea.frage', 'Möchtest du VELUN in der einfachen Ansicht?')

  // The choice shows at once; the question stays until the back end has taken it.
  if (!unbekannt && !laeuft) return null
  return (
    <Nacheinander>
      <Schicht name={frage} onZu={nein}>
        <ScrollView
          style={stil.grund}
          contentContainerStyle={[stil.inhalt, { paddingTop: top + 20, paddingBottom: bottom + 20 }]}
        >
          <Karte titel={frage} icon="text" style={stil.karte}>
            <Text style={[stil.text, { color: F.milch }]}>
              {t('ea.frage_text', 'Grössere Schrift, weniger Knöpfe.')}
            </Text>
            <Text style={[stil.klein, { color: F.nebel }]}>
              {t('ea.frage_spaeter', 'Du kannst das jederzeit im Konto ändern.')}
            </Text>
            <Platz luecke={14}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
            <GrossKnopf
              voll
              icon="checkmark"
              titel={t('ea.ja', 'Ja, einfache Ansicht')}
              laedt={laeuft}
              onPress={ja}
            />
            <GrossKnopf voll leise icon="grid" titel={t('ea.nein', 'Nein, alle Funktionen')} onPress={nein} />
          </Karte>
        </ScrollView>
      </Schicht>
    </Nacheinander>
  )
}

const stil = StyleSheet.create({
  grund: { backgroundColor: 'rgba(10,4,14,.82)' },
  // Large type may need more room than the screen has.
  inhalt: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 20 },
  karte: { alignSelf: 'center', width: '100%', maxWidth: 460, gap: 14 },
  text: { fontSize: 18, lineHeight: 26 },
  klein: { fontSize: 15, lineHeight: 21 },
})
