import { router } from 'expo-router'
import { View } from 'react-native'
import { ABSTAND } from '../../masse'
import { Rund } from '../bild/Rund'
import { Karte } from '../Karte'
import { Knopf } from '../Knopf'
import { Listenzeile } from '../Listenzeile'
import { Leer } from '../seite/Leer'
import { Seite } from '../seite/Seite'
import type { UmrissArt } from '../seite/Umrisse'

const STAENDE = {
  zeilen: { daten: undefined, fehler: '' },
  karten: { daten: undefined, fehler: '' },
  gespraech: { daten: undefined, fehler: '' },
  profil: { daten: undefined, fehler: '' },
  person: { daten: undefined, fehler: '' },
  stapel: { daten: undefined, fehler: '' },
  gescheitert: { daten: undefined, fehler: 'Keine Verbindung — Internet prüfen.' },
  leer: { daten: [], fehler: '' },
  voll: { daten: ['Noah', 'Mia', 'Ruth'], fehler: '' },
  veraltet: { daten: ['Noah', 'Mia', 'Ruth'], fehler: 'Keine Verbindung — Internet prüfen.' },
}

export type Seitenstand = keyof typeof STAENDE

/** Opens a page in each of its states. */
export const Seiten = () => (
  <Karte titel="Seite">
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s }}>
      {Object.keys(STAENDE).map((stand) => (
        <Knopf
          key={stand}
          klein
          leise
          titel={stand}
          onPress={() => router.push({ pathname: '/schaukasten', params: { stand } })}
        />
      ))}
    </View>
  </Karte>
)

const warten = () => new Promise((fertig) => setTimeout(fertig, 1000))

export function Probeseite({ stand }: { stand: Seitenstand }) {
  const { daten, fehler } = STAENDE[stand]
  const umrisse = daten || fehler ? undefined : (stand as UmrissArt)
  return (
    <Seite<string[]>
      titel="Freunde"
      breite="liste"
      daten={{ daten, fehler, neuLaden: warten }}
      umrisse={umrisse}
      leer={(namen) =>
        !namen.length && (
          <Leer icon="people" titel="Noch niemand hier" text="Lade deine Freunde ein, dann stehen sie hier.">
            <Knopf leise titel="Einladen" />
          </Leer>
        )
      }
    >
      {(namen) =>
        namen.map((name) => (
          <Listenzeile
            key={name}
            bild={(groesse) => <Rund name={name} groesse={groesse} />}
            name={name}
            zeit="Gestern"
            vorschau="Bis morgen!"
          />
        ))
      }
    </Seite>
  )
}
