import { useState } from 'react'
import { View } from 'react-native'
import { useTun } from '@/shell/daten/useTun'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Kopf } from '@/shell/kit/seite/Kopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useParameter } from '@/shell/useParameter'
import { austrittsfolgen } from '../austritt'
import { AlleThemen } from './AlleThemen'
import { EigeneRaeume } from './EigeneRaeume'
import { Einladungen } from './Einladungen'
import { Fragenblatt } from './fragen/Fragenblatt'
import { MeineRaeume } from './MeineRaeume'
import { Meldungen } from './meldungen/Meldungen'
import { NeueFragen } from './NeueFragen'
import { useThemen } from './useThemen'
import { Wege } from './Wege'
import { Zustimmung } from './Zustimmung'
import { zusagenFuer } from './zusagen'

/** The topics' number among the pieces of the page. */
const THEMEN = 1

/** Where a member chooses what they care about, and finds the rooms that they are in. */
export function Raeume() {
  const { fragen: gewuenscht = '' } = useParameter<{ fragen: string }>()
  const { an } = useFunktionen()
  const gehen = useGehen()
  const [meldung, setMeldung] = useState('')
  const { tu } = useTun(setMeldung)
  const { satz, stand, chats, neues, runden, fehler, setzen, antworten, passt, interessenZeigen } =
    useThemen()
  // Each tick brings something above the topics: they stay under the finger.
  const [waehlt, setWaehlt] = useState(false)
  // Each opening is a new sheet: nothing in it is agreed to yet.
  const [blatt, setBlatt] = useState({ art: '', raum: '', nr: 0, offen: false })
  const oeffnen = (art: 'zustimmung' | 'fragen', raum: string) =>
    setBlatt(({ nr }) => ({ art, raum, nr: nr + 1, offen: true }))
  const zu = () => setBlatt((bisher) => ({ ...bisher, offen: false }))
  const thema = stand?.raeume[blatt.raum]

  const [gezeigt, setGezeigt] = useState('')
  if (gewuenscht && gewuenscht !== gezeigt && stand?.raeume[gewuenscht]?.aktiv) {
    setGezeigt(gewuenscht)
    oeffnen('fragen', gewuenscht)
  }

  function ankreuzen(raum: string) {
    const dieses = stand?.raeume[raum]
    if (!dieses) return
    if (!dieses.aktiv && zusagenFuer(dieses).length) oeffnen('zustimmung', raum)
    else if (dieses.aktiv && dieses.schutz) void tu(() => verlassen(raum))
    else setzen(raum, !dieses.aktiv)
  }

  /** One tap must not cost a room. */
  async function verlassen(raum: string) {
    const folgen = await austrittsfolgen([raum])
    const frage = t('ui.verlassen_frage', '«{name}» verlassen?', { name: t(`raum.${raum}`, raum) })
    if (!folgen || (await bestaetigen(frage, t('ew.verlassen', 'Verlassen'), folgen))) setzen(raum, false)
  }

  function raumOeffnen(raum: string) {
    if (stand?.raeume[raum]?.aktiv) gehen({ pathname: '/raum/[id]', params: { id: raum } })
    else ankreuzen(raum)
  }

  return (
    <>
      <Seite
        kopf={
          <Kopf
            titel={t('ui.tab_raeume', 'Räume')}
            unter={t('ui.raeume_unter', 'Online kennenlernen, offline erleben')}
            glocke={an('erlebnisse')}
          />
        }
        breite="liste"
        ortsfest={waehlt ? THEMEN : 0}
        daten={{ ...satz, daten: stand }}
        fehler={fehler || meldung}
      >
        {({ raeume, kategorien, interessen_zeigen }) => {
          const aktive = Object.entries(raeume).filter(([, { aktiv }]) => aktiv)
          return (
            <>
              <View onTouchStart={() => setWaehlt(false)}>
                <Wege />
                {runden?.einladungen?.length ? (
                  <Einladungen einladungen={runden.einladungen} melden={setMeldung} />
                ) : null}
                {neues && (
                  <NeueFragen
                    neues={neues}
                    raeume={raeume}
                    onFragen={(raum) => oeffnen('fragen', raum)}
                    onRaum={raumOeffnen}
                    onPasst={passt}
                  />
                )}
                <MeineRaeume aktive={aktive} chats={chats} onFragen={(raum) => oeffnen('fragen', raum)} />
                <Meldungen
                  raeume={aktive.map(([raum]) => raum)}
                  interessen={interessen_zeigen}
                  onInteressen={interessenZeigen}
                  melden={setMeldung}
                />
                {runden && <EigeneRaeume {...runden} />}
              </View>
              <View onTouchStart={() => setWaehlt(true)}>
                <AlleThemen
                  raeume={raeume}
                  kategorien={kategorien}
                  anfangs={aktive.length === 0}
                  onThema={ankreuzen}
                />
              </View>
            </>
          )
        }}
      </Seite>
      {thema && (
        <>
          <Zustimmung
            key={`ja ${blatt.nr}`}
            raum={blatt.raum}
            thema={thema}
            offen={blatt.offen && blatt.art === 'zustimmung'}
            onZu={zu}
            onJa={(zugesagt) => {
              zu()
              setzen(blatt.raum, true, zugesagt)
            }}
          />
          <Fragenblatt
            key={`fragen ${blatt.nr}`}
            raum={blatt.raum}
            thema={thema}
            neue={neues?.raeume?.[blatt.raum]?.fragen}
            offen={blatt.offen && blatt.art === 'fragen'}
            fehler={fehler}
            onZu={zu}
            onSpeichern={async (neue) => {
              if (await antworten(blatt.raum, neue)) zu()
            }}
          />
        </>
      )}
    </>
  )
}
