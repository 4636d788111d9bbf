import { type Href, router, useNavigation } from 'expo-router'
import { Pressable, StyleSheet, View } from 'react-native'
import { Farbverlauf } from '../kit/bild/Farbverlauf'
import { Blatt } from '../kit/blatt/Blatt'
import { Blattrolle } from '../kit/blatt/Blattrolle'
import { Hinweis } from '../kit/Hinweis'
import { Icon } from '../kit/Icon'
import { Schrift } from '../kit/Schrift'
import { zurueckOder } from '../kit/seite/zurueckOder'
import { useFunktionen } from '../konto/useFunktionen'
import { ABSTAND, RAND } from '../masse'
import { t } from '../texte'
import { F, R } from '../thema'
import { type NeuWahl, neuWahlen } from './neuWahlen'

/** The create sheet: a route of its own, which lies see-through over the screen that opened it. */
export function Neu() {
  const { an, geladen } = useFunktionen()
  const wahlen = neuWahlen(an)
  const navigation = useNavigation()

  function schliessen(danach?: Href) {
    // While the sheet fades a second tap still reaches it, and would go back once more.
    if (!navigation.isFocused()) return
    // Opened by its address the sheet has nothing below it, and the start's own way would win over the choice.
    if (danach && !router.canGoBack()) return router.replace(danach)
    zurueckOder(router, '/')
    // A moment later, or the new screen would open inside the sheet.
    if (danach) setTimeout(() => router.push(danach), 30)
  }

  return (
    <Blatt offen hoch titel={t('ui.neu_titel', 'Was möchtest du starten?')} onClose={() => schliessen()}>
      <Blattrolle contentContainerStyle={stil.liste}>
        {wahlen.map((wahl) => (
          <Zeile key={String(wahl.ziel)} wahl={wahl} onPress={() => schliessen(wahl.ziel)} />
        ))}
        {geladen && wahlen.length === 0 && (
          <Hinweis
            text={t('ui.neu_nichts', 'Stories, Events und eigene Räume sind noch im Test — bald für alle.')}
          />
        )}
      </Blattrolle>
    </Blatt>
  )
}

function Zeile({ wahl: { titel, text, icon }, onPress }: { wahl: NeuWahl; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [stil.zeile, { backgroundColor: pressed ? F.pflaumeHell : F.nacht }]}
    >
      <View style={stil.kreis}>
        <Farbverlauf />
        <Icon name={icon} size={22} color="#fff" />
      </View>
      <View style={stil.text}>
        <Schrift staerke={800}>{titel()}</Schrift>
        <Schrift groesse={13} farbe="nebel">
          {text()}
        </Schrift>
      </View>
      <Icon name="chevron-forward" size={20} color={F.nebel} />
    </Pressable>
  )
}

const stil = StyleSheet.create({
  liste: { paddingHorizontal: RAND, paddingTop: ABSTAND.s, gap: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: R.mittel },
  kreis: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, gap: 2 },
})
