import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { SelfieKnopf } from '@/shell/kit/SelfieKnopf'
import { Kopf } from '@/shell/kit/seite/Kopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { Zwischentitel } from '@/shell/kit/Zwischentitel'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useParameter } from '@/shell/useParameter'
import { steht } from '@/shell/wege/steht'
import { AlleThemen } from './AlleThemen'
import { Fragenblatt } from './fragen/Fragenblatt'
import { NeueFragen } from './NeueFragen'
import { Themenzeile } from './Themenzeile'
import { useThemen } from './useThemen'
import { Zustimmung } from './Zustimmung'
import { zusagenFuer } from './zusagen'

/** Where a member chooses what they care about, and finds the rooms that they are in. */
export function Raeume() {
  const { fragen: gewuenscht = '' } = useParameter<{ fragen: string }>()
  const { me } = useKonto()
  const { an } = useFunktionen()
  const gehen = useGehen()
  const { satz, stand, chats, neues, fehler, setzen, antworten, passt } = useThemen()
  // Each opening is a new sheet: nothing in it is agreed to yet.
  const [blatt, setBlatt] = useState({ art: '', raum: '', nr: 0, offen: false })
  const oeffnen = (art: 'zustimmung' | 'fragen', raum: string) =>
    setBlatt(({ nr }) => ({ art, raum, nr: nr + 1, offen: true }))
  const zu = () => setBlatt((bisher) => ({ ...bisher, offen: false }))

  const [gezeigt, setGezeigt] = useState('')
  if (gewuenscht && gewuenscht !== gezeigt && stand?.raeume[gewuenscht]?.aktiv) {
    setGezeigt(gewuenscht)
    oeffnen('fragen', gewuenscht)
  }

  function ankreuzen(raum: string) {
    const thema = stand?.raeume[raum]
    if (!thema) return
    if (!thema.aktiv && zusagenFuer(thema).length) oeffnen('zustimmung', raum)
    else setzen(raum, !thema.aktiv)
  }

  const thema = stand?.raeume[blatt.raum]
  const wege = [
    an('absicht') && steht('/absicht') && (
      <Knopf
        key="absicht"
        klein
        titel={t('ui.absicht_titel', 'Was möchtest du?')}
        onPress={() => gehen('/absicht')}
      />
    ),
    an('kunden_raeume') && steht('/raum-neu') && (
      <Knopf
        key="neu"
        klein
        leise
        titel={t('ui.neu_raum', 'Raum eröffnen')}
        onPress={() => gehen('/raum-neu')}
      />
    ),
  ].filter(Boolean)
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
        daten={{ ...satz, daten: stand }}
        fehler={fehler}
      >
        {({ raeume, kategorien }) => {
          const aktive = Object.entries(raeume).filter(([, { aktiv }]) => aktiv)
          return (
            <>
              {wege.length > 0 && <View style={stil.wege}>{wege}</View>}
              {aktive.length > 0 && !me?.selfie_verifiziert && (
                <View style={stil.rand}>
                  <Hinweis
                    art="warn"
                    text={t(
                      'ui.raeume_selfie',
                      'Deine Räume öffnen sich, sobald dein Gesicht bestätigt ist. Bis dahin sieht niemand, was du angekreuzt hast.',
                    )}
                  />
                  <SelfieKnopf />
                </View>
              )}
              {neues && (
                <NeueFragen
                  neues={neues}
                  raeume={raeume}
                  onFragen={(raum) => oeffnen('fragen', raum)}
                  onRaum={(raum) =>
                    raeume[raum]?.aktiv
                      ? gehen({ pathname: '/raum/[id]', params: { id: raum } })
                      : ankreuzen(raum)
                  }
                  onPasst={passt}
                />
              )}
              <Zwischentitel text={t('ui.meine_raeume', 'Meine Räume')} />
              {aktive.length === 0 && (
                <View style={stil.rand}>
                  <Hinweis
                    text={t(
                      'ui.keine_raeume',
                      'Noch kein Raum angekreuzt. Tipp auf «Was möchtest du?» oder wähle unten ein Thema.',
                    )}
                  />
                </View>
              )}
              {aktive.map(([raum, eines]) => (
                <Themenzeile
                  key={raum}
                  raum={raum}
                  thema={eines}
                  chat={chats.find((chat) => chat.raum === raum)}
                  onFragen={() => oeffnen('fragen', raum)}
                />
              ))}
              <AlleThemen
                raeume={raeume}
                kategorien={kategorien}
                anfangs={aktive.length === 0}
                onThema={ankreuzen}
              />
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
            neue={neues?.raeume[blatt.raum]?.fragen}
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

const stil = StyleSheet.create({
  rand: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
  wege: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: ABSTAND.s,
    paddingHorizontal: RAND,
    paddingTop: ABSTAND.m,
  },
})
