/*
 * Fills the place of an empty chat list with an icon, a heading, sometimes a paragraph, and at
 * most one button. The two flags from the caller and one feature flag travel together as `worte`
 * to two helpers, which pick the heading and the paragraph. The button hangs on the feature flag
 * and the account alone, so a search or a filter does not change it.
 */
import { router } from 'expo-router'
import { StyleSheet, Text, View } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Icon } from '@/shell/kit/Icon'
import { Textknopf } from '@/shell/kit/Textknopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

interface Props {
  gesucht: boolean
  gefiltert: boolean
}

/** Stands where no conversation does, and says why. */
export function ChatsLeer({ gesucht, gefiltert }: Props) {
  // `me` may be undefined; the button then leads to the rooms, as for an account without
  // `nur_chat`.
  const { me } = useKonto()
  const gratis = useFunktionen().an('gratis_chat')
  const worte = { gesucht, gefiltert, gratis }
  // An empty string here means that no Text is drawn at all, so the column's gap is not added
  // twice before the button.
  const text = leerText(worte)
  return (
    <View style={stil.seite}>
      <View style={stil.kreis}>
        <Farbverlauf />
        <Icon name="chatbubbles" size={44} color="#fff" />
      </View>
      <Text role="heading" aria-level={2} style={[stil.titel, { color: F.milch }]}>
        {leerTitel(worte)}
      </Text>
      {text ? <Text style={[stil.text, { color: F.nebel }]}>{text}</Text> : null}
      {gratis ? null : me?.nur_chat ? (
        <Textknopf
          titel={t('fs.einladen', 'Einladen')}
          onPress={() => router.navigate('/(tabs)/freundetab')}
          style={stil.link}
        />
      ) : (
        <Textknopf
          titel={t('ui.tab_raeume', 'Räume')}
          onPress={() => router.navigate('/(tabs)/raeume')}
          style={stil.link}
        />
      )}
    </View>
  )
}

/**
 * A search outranks a filter: with both on, the heading says that nothing was found. `gratis`
 * counts only when neither is on.
 */
function leerTitel({ gesucht, gefiltert, gratis }: Props & { gratis: boolean }): string {
  if (gesucht) return t('gc.nichts_gefunden', 'Nichts gefunden.')
  if (gefiltert) return t('pe.leer_filter', 'Hier ist noch nichts.')
  return gratis
    ? t('pe.erster_chat', 'Starte deinen ersten Chat')
    : t('pe.leer_titel', 'Noch keine Gespräche')
}

function leerText({ gesucht, gefiltert, gratis }: Props & { gratis: boolean }): string {
  if (gesucht || gefiltert) return ''
  return gratis
    ? t(
        'pe.erster_chat_text',
        'Schreib dem VELUN Team, such jemanden über die Handynummer oder lade deine Freunde ein.',
      )
    : t(
        'pe.leer',
        'Noch keine Gespräche. Sag in einem Raum hallo oder schreib einer Verbindung — alles landet hier.',
      )
}

const stil = StyleSheet.create({
  seite: { alignItems: 'center', gap: 12, paddingHorizontal: 32, paddingVertical: 48 },
  kreis: { width: 96, height: 96, alignItems: 'center', justifyContent: 'center', marginBottom: 4 },
  titel: { textAlign: 'center', fontSize: 18, fontWeight: '700' },
  text: { maxWidth: 420, textAlign: 'center', fontSize: 15, lineHeight: 22 },
  link: { alignSelf: 'center' },
})
