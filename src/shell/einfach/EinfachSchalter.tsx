import { View } from 'react-native'
import { Platz } from '../kit/bewegung/Platz'
import { Einstellung } from '../kit/einstellung/Einstellung'
import { Hinweis } from '../kit/Hinweis'
import { Karte } from '../kit/Karte'
import { ABSTAND } from '../masse'
import { t } from '../texte'
import { AlleFunktionenKnopf } from './AlleFunktionenKnopf'
import { useEinfach } from './einfach'
import { useEinfachSetzen } from './useEinfachSetzen'

/** Simple mode in the account's settings. */
export function EinfachSchalter() {
  const einfach = useEinfach()
  const { setzen, fehler } = useEinfachSetzen()
  const titel = t('ea.titel', 'Einfache Ansicht')

  return (
    <Karte style={!einfach && { paddingVertical: ABSTAND.s }}>
      {/* The row has room of its own above and below. */}
      <View style={{ marginVertical: -ABSTAND.s }}>
        <Einstellung
          letzte
          icon="text"
          name={titel}
          titel={titel}
          unter={t(
            'ea.schalter_text',
            'Grössere Schrift, weniger Knöpfe: unten nur Chats, Anrufen und Hilfe.',
          )}
          an={einfach}
          onWechsel={setzen}
        />
      </View>
      {einfach && <AlleFunktionenKnopf />}
      <Platz luecke={10}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
    </Karte>
  )
}
