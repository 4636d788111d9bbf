import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { PimoKarten } from '@/pimo/lernen/PimoKarten'
import { spueren } from '@/platform/haptik'
import { VirusAbstimmen } from '@/promoter/spiel/VirusAbstimmen'
import { abfragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { VonSelbst } from '@/shell/kit/blatt/VonSelbst'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { StoryRing } from '@/stories/ring/StoryRing'
import { DoppelherzDialog } from '../antworten/DoppelherzDialog'
import { GrundFrage } from '../antworten/GrundFrage'
import { KommentarDialog } from '../antworten/KommentarDialog'
import { useLetztes } from '../antworten/letztes'
import { MatchDialog } from '../antworten/MatchDialog'
import { PartnerBlatt } from '../antworten/PartnerBlatt'
import { useEvents } from '../antworten/useEvents'
import { useWischen } from '../antworten/useWischen'
import { ZurufLeiste } from '../antworten/ZurufLeiste'
import { useGezeigt, zaehlen } from '../karten/useGezeigt'
import { PersonDetails } from '../person/PersonDetails'
import { personMelden } from '../person/personMelden'
import { usePerson } from '../person/usePerson'
import { InDerNaehe } from '../radar/InDerNaehe'
import type { Antwortart, Nahe, Vorschlag, WischBetrieb } from '../typen'
import { Deck } from './Deck'
import { Absichtsband } from './faltung/Absichtsband'
import { Ansichten } from './faltung/Ansichten'
import { Auswahl } from './faltung/Auswahl'
import { Faltung } from './faltung/Faltung'
import { Filterreihe } from './faltung/Filterreihe'
import { HeuteLeiste } from './faltung/HeuteLeiste'
import { SaisonBand } from './faltung/SaisonBand'
import { Leer } from './Leer'
import { MagDich } from './MagDich'
import { Meldung } from './Meldung'
import type { Eintrag } from './stapel'
import { useHeute } from './useHeute'
import { useRaeume } from './useRaeume'
import type { Seite, Stapel } from './useStapel'
import { useLeuchten, useStories } from './useStories'
import { useWeiter } from './useWeiter'
import { wahltext } from './wahltext'

/** Lower than any phone held upright: only then the page scrolls, else no answer lies out of reach. */
const MINDESTENS = 420

interface Props {
  stapel: Stapel
  stand: Seite
  /** Open on the people around; of this room, or of all when it is empty. */
  umkreis?: string
  umkreisZu: () => void
}

/** The open deck: whom it holds, the cards, and all that an answer leads to. */
export function Begegnen({ stapel, stand, umkreis, umkreisZu }: Props) {
  const { me } = useKonto()
  const { an } = useFunktionen()
  const stories = useStories(an('stories'))
  const leuchtet = useLeuchten(stories.ring)
  const gehen = useGehen()
  const { raum, seite, karten, magDich } = stapel
  const [erste] = karten

  const [meldung, setMeldung] = useState<{ text: string; art: 'fehler' | 'ok' }>()
  const [geladen, setGeladen] = useState(stand.gefragt)
  // A fresh page has nothing to do with what went wrong before.
  if (geladen !== stand.gefragt) {
    setGeladen(stand.gefragt)
    setMeldung(undefined)
  }
  const melden = (text: string, art: 'fehler' | 'ok' = 'fehler') =>
    setMeldung(text ? { text, art } : undefined)
  const versuchen = <T,>(tun: () => Promise<T>) => tun().catch((grund: Error) => melden(grund.message))
  const [runde, setRunde] = useState(0)
  const zurechtlegen = () => setRunde((bisher) => bisher + 1)

  const letztes = useLetztes()
  const leute = useWischen({ stapel, letztes, melden, zurechtlegen })
  const events = useEvents({ stapel, letztes, melden, zurechtlegen })
  const weiter = useWeiter(stapel)
  const raeume = useRaeume(stapel)
  const heute = useHeute(!raum).daten
  const [hoehe, setHoehe] = useState(0)
  const [wahl, setWahl] = useState(false)
  const details = usePerson([...stapel.personen, ...magDich])
  const { person } = details
  const [doppelherz, setDoppelherz] = useState<Vorschlag>()
  const [reaktion, setReaktion] = useState<{ bezug: string; was: string }>()
  useGezeigt(erste?.typ === 'betrieb' ? erste.b.id : undefined)

  function personAntworten(art: Antwortart, wer: Vorschlag) {
    if (art === 'sehr' && me?.selfie_verifiziert && !stand.vorschau) setDoppelherz(wer)
    else leute.wischen(art, wer)
  }

  /** Whom the back end shows nowhere else just now leaves the member where they are. */
  async function vomRadar({ user_id }: Nahe) {
    const da = await versuchen(() => details.oeffnen(user_id))
    if (da !== false) umkreisZu()
  }

  /** Whoever was looked at lies on top: there the member can answer. */
  function personZu() {
    details.zu()
    if (person) stapel.nachVorn(person)
  }

  function betriebWeiter({ id }: WischBetrieb, verbergen = false) {
    stapel.betriebAus(id)
    spueren('wahl')
    if (verbergen && stand.mischung) {
      api('/me/wisch-verborgen', 'POST', { art: 'betrieb', ref: id }).catch(() => undefined)
    }
  }

  function ansehen(eintrag: Eintrag) {
    if (eintrag.typ === 'person') return void details.oeffnen(eintrag.k.user_id)
    if (eintrag.typ === 'event') return zumEvent(eintrag.e.id)
    zaehlen(eintrag.b.id, 'angesehen')
    gehen({ pathname: '/betrieb/[id]', params: { id: eintrag.b.id } })
  }

  const zumEvent = (id: string, mehr = {}) => gehen({ pathname: '/erlebnis/[id]', params: { id, ...mehr } })

  const { zuletzt } = letztes
  const zuruecknehmen =
    zuletzt &&
    (() =>
      zuletzt.person ? leute.zuruecknehmen(zuletzt.person) : events.zuruecknehmen(zuletzt.event, zuletzt.art))

  const angeboteUmschalten = () =>
    versuchen(async () => {
      await api('/me/angebote-im-stapel', 'PUT', { an: !stand.mischung?.angebote_im_stapel })
      await seite.neuLaden()
    })

  const blockieren = (wer: Vorschlag) =>
    versuchen(async () => {
      details.zu()
      await api(pfad`/me/blockieren/${wer.user_id}`, 'POST')
      stapel.personAus(wer.user_id, Date.now())
    })

  const personenMelden = (wer: Vorschlag) =>
    versuchen(async () => {
      details.zu()
      const dank = await personMelden(wer)
      if (dank) melden(dank, 'ok')
    })

  return (
    <GestureHandlerRootView style={stil.seite}>
      <ScrollView
        onLayout={({ nativeEvent: { layout } }) => layout.height && setHoehe(layout.height)}
        contentContainerStyle={[stil.rolle, hoehe > 0 && { height: Math.max(hoehe, MINDESTENS) }]}
      >
        <View style={stil.spalte}>
          {/* What keeps the member from answering is read before any card. */}
          <Meldung meldung={meldung} vorschau={stand.vorschau} />
          <Faltung
            text={wahltext({ ...stapel, heute })}
            leuchtet={leuchtet}
            offen={wahl}
            onPress={() => setWahl(!wahl)}
            davor={
              <>
                <Ansichten />
                {an('stories') && <StoryRing {...stories} />}
                <SaisonBand />
                <VirusAbstimmen />
                {!raum && <Absichtsband />}
              </>
            }
            danach={
              <>
                {stand.takt_stunde !== undefined && (
                  <Schrift art="klein" farbe="nebel" style={stil.rand}>
                    {t('ent.takt', 'Neue Vorschläge täglich um {h}:00', { h: stand.takt_stunde })}
                  </Schrift>
                )}
                <PimoKarten onHeute={() => abfragen.refetchQueries({ type: 'active' })} />
              </>
            }
          >
            <Auswahl stapel={stapel} {...raeume} />
            <Filterreihe stapel={stapel} {...raeume} onAngebote={angeboteUmschalten} />
            {!raum && (
              <HeuteLeiste ausgeblendet={stand.heute?.ausgeblendet ?? 0} onGeaendert={seite.neuLaden} />
            )}
          </Faltung>
          {!wahl && (
            <MagDich
              leute={magDich}
              onAuch={(wer) => leute.wischen('ja', wer)}
              onNein={(wer) => leute.wischen('nein', wer, { grund: 'spricht_mich_nicht_an' })}
              onAnsehen={({ user_id }) => details.oeffnen(user_id)}
            />
          )}
          <Deck
            karten={karten}
            runde={runde}
            onPerson={personAntworten}
            onEvent={events.antworten}
            onBetrieb={betriebWeiter}
            onDetails={ansehen}
            onZurueck={zuruecknehmen}
            leer={
              <Leer
                stapel={stapel}
                weiter={weiter}
                onRaum={raeume.onRaum}
                onMischen={() => versuchen(stapel.neuMischen)}
              />
            }
            zuletzt={
              events.zuruf ? (
                <ZurufLeiste
                  zuruf={events.zuruf}
                  onZurueck={zuletzt?.event && zuruecknehmen}
                  onReservieren={(id) => {
                    events.zurufWeg()
                    zumEvent(id, { reservieren: '1' })
                  }}
                />
              ) : (
                leute.grundFuer && <GrundFrage wer={leute.grundFuer} onGrund={leute.begruenden} />
              )
            }
            verdeckt={wahl}
          />
        </View>
      </ScrollView>

      {events.partnerBlatt && (
        <PartnerBlatt event={events.partnerBlatt} onJa={events.partnerBlattJa} onZu={events.partnerBlattZu} />
      )}
      {umkreis !== undefined && <InDerNaehe raum={umkreis} onZu={umkreisZu} onPerson={vomRadar} />}
      {person && (
        <PersonDetails
          k={person}
          onZu={personZu}
          onReagieren={(bezug, was) => setReaktion({ bezug, was })}
          onBlockieren={() => blockieren(person)}
          onMelden={() => personenMelden(person)}
        />
      )}
      {person && reaktion && (
        <KommentarDialog
          was={reaktion.was}
          an={`${person.user_id} ${reaktion.bezug}`}
          senden={async (nachricht) => {
            await leute.senden('ja', person, { nachricht, bezug: reaktion.bezug })
            details.zu()
          }}
          onZu={() => setReaktion(undefined)}
        />
      )}
      {doppelherz && (
        <DoppelherzDialog
          person={doppelherz}
          uebrig={stand.sehr_uebrig}
          senden={(nachricht) => leute.senden('sehr', doppelherz, { nachricht })}
          onZu={() => {
            setDoppelherz(undefined)
            zurechtlegen()
          }}
        />
      )}
      {leute.match && (
        <VonSelbst>
          <MatchDialog match={leute.match} onZu={leute.matchZu} />
        </VonSelbst>
      )}
    </GestureHandlerRootView>
  )
}

const stil = StyleSheet.create({
  seite: { flex: 1 },
  // A card that is drawn over the edge must not make the page longer.
  rolle: { flexGrow: 1, overflow: 'hidden' },
  spalte: { flex: 1, gap: ABSTAND.s, width: '100%', maxWidth: BREITE.formular, alignSelf: 'center' },
  rand: { marginHorizontal: RAND },
})
