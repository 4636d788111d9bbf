import { Redirect } from 'expo-router'
import { type ReactNode, use, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ThemaCtx } from '../../aussehen/ThemaCtx'
import { useEinfach } from '../../einfach/einfach'
import { useEinfachSetzen } from '../../einfach/useEinfachSetzen'
import { RAND } from '../../masse'
import { F, type Thema } from '../../thema'
import { umgeschaltet } from '../../umgeschaltet'
import { useParameter } from '../../useParameter'
import { Badge } from '../Badge'
import { PimoGesicht } from '../bild/PimoGesicht'
import { Ring } from '../bild/Ring'
import { AuswahlBlatt } from '../blatt/AuswahlBlatt'
import { ZahlBlatt } from '../blatt/ZahlBlatt'
import { Einstellung } from '../einstellung/Einstellung'
import { Einstellungen } from '../einstellung/Einstellungen'
import { Zeile } from '../einstellung/Zeile'
import { Chip } from '../feld/Chip'
import { Eingabe } from '../feld/Eingabe'
import { Landwahl } from '../feld/Landwahl'
import { Pille } from '../feld/Pille'
import { Reiter } from '../feld/Reiter'
import { SchalterZeile } from '../feld/SchalterZeile'
import { Skala } from '../feld/Skala'
import { Sprachwahl } from '../feld/Sprachwahl'
import { Hinweis } from '../Hinweis'
import { Karte } from '../Karte'
import { Knopf } from '../Knopf'
import { Glocke } from '../seite/Glocke'
import { Kopf } from '../seite/Kopf'
import { Seite } from '../seite/Seite'
import { Titel } from '../seite/Titel'
import { TestSchild } from '../TestSchild'
import { Textknopf } from '../Textknopf'
import { Bewegung } from './Bewegung'
import { Farben } from './Farben'
import { Probeseite, Seiten, type Seitenstand } from './Probeseite'
import { Schriften } from './Schriften'
import { Zeilen } from './Zeilen'

/**
 * Every piece of the kit at a glance, for developers only: its texts are no part of the catalogue. `weitere` are the
 * pieces of the subsystems, which the kit can't know.
 */
export function Schaukasten({ weitere }: { weitere?: ReactNode }) {
  const { stand } = useParameter<{ stand?: Seitenstand }>()
  if (!__DEV__) return <Redirect href="/" />
  return stand ? <Probeseite stand={stand} /> : <Stuecke weitere={weitere} />
}

const THEMEN: [Thema, string][] = [
  ['dunkel', 'Dunkel'],
  ['hell', 'Hell'],
  ['system', 'System'],
]

function Stuecke({ weitere }: { weitere: ReactNode }) {
  const { thema, setzen } = use(ThemaCtx)
  const einfach = useEinfach()
  const { setzen: einfachSetzen, laeuft } = useEinfachSetzen()
  return (
    <Seite titel="Schaukasten" unter="Alle Bausteine der Oberfläche">
      <View style={stil.raender}>
        <Reiter werte={THEMEN} aktiv={thema} onWahl={setzen} />
      </View>
      <Einstellungen>
        <Einstellung titel="Einfache Ansicht" an={einfach} laeuft={laeuft} onWechsel={einfachSetzen} />
      </Einstellungen>
      <View style={stil.raender}>
        <Kopf titel="Entdecken" unter="Menschen in deiner Nähe" glocke ungelesen={12} />
      </View>
      <Titel text="Schön, dass du da bist" unter="Ein Titel mit einer Zeile darunter." />
      <Schriften />
      <Farben />
      <Bewegung />
      <Seiten />
      <Zeilen />
      <Knoepfe />
      <Auswahl />
      <Felder />
      <Blaetter />
      <Karte titel="Hinweise" icon="information-circle-outline">
        <Hinweis text="Deine Angaben sieht nur, wer dir schreibt." />
        <Hinweis art="ok" text="Gespeichert." />
        <Hinweis art="warn" text="Dein Profil ist noch nicht sichtbar." />
        <Hinweis
          art="fehler"
          text="Keine Verbindung — Internet prüfen. Deine Änderung ist noch nicht gespeichert."
        />
      </Karte>
      <Karte titel="Zeichen">
        <Reihe>
          <Ring prozent={0} />
          <Ring prozent={62} />
          <Ring prozent={100} groesse={88} />
        </Reihe>
        <Reihe>
          <Glocke />
          <Glocke ungelesen={3} />
          <PimoGesicht />
          <PimoGesicht groesse={72} />
          <Badge text="Neu" />
          <Badge text="Rot" farbe={F.rot} />
        </Reihe>
        <TestSchild an />
      </Karte>
      {weitere}
    </Seite>
  )
}

const Reihe = ({ children }: { children: ReactNode }) => <View style={stil.reihe}>{children}</View>

const nichts = () => undefined

function Knoepfe() {
  const [laedt, setLaedt] = useState(false)
  return (
    <Karte titel="Knöpfe" icon="radio-button-on">
      <Knopf titel="Los geht’s" onPress={nichts} />
      <Knopf titel="Später" icon="time-outline" leise onPress={nichts} />
      <Textknopf titel="Jemand anderes" onPress={nichts} />
      <Textknopf icon="add" titel="Liste" onPress={nichts} />
      <Reihe>
        <Knopf klein titel="Folgen" icon="add" onPress={nichts} />
        <Knopf klein leise titel="Laden" laedt={laedt} onPress={() => setLaedt(true)} />
        <Knopf klein titel="Lädt" laedt />
        <Knopf klein titel="Gesperrt" disabled />
      </Reihe>
    </Karte>
  )
}

function Auswahl() {
  const [an, setAn] = useState(['Wandern'])
  const [stufe, setStufe] = useState<number>()
  const wechseln = (text: string) => setAn(umgeschaltet(an, text))
  return (
    <Karte titel="Auswahl">
      <Reihe>
        {['Wandern', 'Kino', 'Kochen'].map((text) => (
          <Chip key={text} text={text} an={an.includes(text)} onPress={() => wechseln(text)} />
        ))}
      </Reihe>
      <Reihe>
        <Pille text="Wandern" an={an.includes('Wandern')} onPress={() => wechseln('Wandern')} />
        <Pille gross text="Kino" an={an.includes('Kino')} onPress={() => wechseln('Kino')} />
      </Reihe>
      <SchalterZeile label="Kochen" wert={an.includes('Kochen')} setzen={() => wechseln('Kochen')} />
      <Skala wert={stufe} onChange={setStufe} links="Frühaufsteher" rechts="Nachteule" />
      <Skala wert={7} max={10} onChange={nichts} />
    </Karte>
  )
}

function Felder() {
  const [sprache, setSprache] = useState('de')
  const [land, setLand] = useState('CH')
  return (
    <Karte titel="Felder">
      <Eingabe label="Vorname" placeholder="So nennen dich andere" />
      <Eingabe label="Über mich" defaultValue="Am liebsten draussen." multiline numberOfLines={3} />
      <Sprachwahl wert={sprache} setzen={setSprache} />
      <Landwahl wert={land} setzen={setLand} />
    </Karte>
  )
}

const HOBBYS: [string, string][] = ['Wandern', 'Kino', 'Kochen', 'Musik', 'Reisen'].map((text) => [
  text,
  text,
])

const ORTE: [string, string][] = Array.from({ length: 60 }, (_, i) => [`${i}`, `Ort ${i + 1}`])

function Blaetter() {
  const [offen, setOffen] = useState('')
  const [ziel, setZiel] = useState('')
  const [hobbys, setHobbys] = useState<string[]>([])
  const [ort, setOrt] = useState('')
  const [groesse, setGroesse] = useState<number>()
  const zu = () => setOffen('')
  return (
    <Karte titel="Blätter">
      <View>
        <Zeile label="Lieblingshobby" icon="heart-outline" wert={ziel} onPress={() => setOffen('ziel')} />
        <Zeile
          label="Hobbys"
          hinweis="Bis zu drei"
          wert={hobbys.join(', ')}
          onPress={() => setOffen('hobbys')}
        />
        <Zeile label="Wohnort" wert={ort && `Ort ${Number(ort) + 1}`} onPress={() => setOffen('ort')} />
        <Zeile
          label="Grösse"
          wert={groesse ? `${groesse} cm` : null}
          onPress={() => setOffen('groesse')}
          letzte
        />
      </View>
      <AuswahlBlatt
        offen={offen === 'ziel'}
        titel="Lieblingshobby"
        unter="Ein Tipp genügt"
        optionen={HOBBYS}
        wert={ziel}
        onChange={setZiel}
        onClose={zu}
      />
      <AuswahlBlatt
        offen={offen === 'hobbys'}
        titel="Hobbys"
        optionen={HOBBYS}
        wert={hobbys}
        mehrfach
        max={3}
        onChange={setHobbys}
        onClose={zu}
      />
      <AuswahlBlatt
        offen={offen === 'ort'}
        titel="Wohnort"
        optionen={ORTE}
        wert={ort}
        suche
        onChange={setOrt}
        onClose={zu}
      />
      <ZahlBlatt
        offen={offen === 'groesse'}
        titel="Grösse"
        einheit="cm"
        min={140}
        max={220}
        wert={groesse}
        onChange={setGroesse}
        onClose={zu}
      />
    </Karte>
  )
}

const stil = StyleSheet.create({
  // These two bring their own margins.
  raender: { marginHorizontal: -RAND },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
})
