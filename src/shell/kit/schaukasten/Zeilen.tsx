import { useState } from 'react'
import { View } from 'react-native'
import { RAND } from '../../masse'
import { Badge } from '../Badge'
import { Rund } from '../bild/Rund'
import { Einstellung } from '../einstellung/Einstellung'
import { Einstellungen } from '../einstellung/Einstellungen'
import { Faltkarte } from '../einstellung/Faltkarte'
import { Listenzeile } from '../Listenzeile'

const nichts = () => undefined

/** Rows of settings and of lists, in all their states. */
export function Zeilen() {
  const [an, setAn] = useState(true)
  return (
    <>
      <Einstellungen titel="Einstellungen" icon="settings-outline">
        <Einstellung titel="Nachrichten" unter="Auch nachts" an={an} onWechsel={setAn} />
        <Einstellung titel="Neue Vorschläge um 19:00 anzeigen" an={!an} onWechsel={() => setAn(!an)} />
        <Einstellung titel="Wird gerade geändert" an laeuft onWechsel={nichts} />
        <Einstellung titel="Nicht zu ändern" an={false} gesperrt onWechsel={nichts} />
        <Einstellung titel="Sprache" icon="language" wert="Deutsch" onPress={nichts} />
        <Einstellung titel="Wohnort" unter="Noch ohne Wert" wert="" onPress={nichts} />
        <Einstellung titel="Verknüpfte Geräte" onPress={nichts} />
      </Einstellungen>
      <Faltkarte name="sprache" titel="Sprache" icon="language" stand="Deutsch">
        <Einstellung letzte titel="Deutsch" an onWechsel={nichts} />
      </Faltkarte>
      <Faltkarte wartet name="paar" titel="Paar-Geschenk" icon="gift-outline">
        <Einstellung letzte titel="Noah wartet auf deine Antwort" onPress={nichts} />
      </Faltkarte>
      <View style={{ marginHorizontal: -RAND }}>
        <Listenzeile
          bild={(groesse) => <Rund name="Noah" groesse={groesse} />}
          name="Noah"
          zeit="08:24"
          vorschau="Am liebsten abends in der Aare, und du?"
          schild={<Badge text="2" />}
          neu
          onPress={nichts}
        />
        <Listenzeile
          bild={(groesse) => <Rund name="Mia" groesse={groesse} />}
          name="Mia mit einem Namen, der nicht auf die Zeile passt"
          zeit="Gestern"
          vorschau="Perfekt. Ich bringe Kaffee mit."
          onPress={nichts}
        />
      </View>
    </>
  )
}
