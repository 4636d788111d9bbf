import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Reiter } from '@/shell/kit/feld/Reiter'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { TestSchild } from '@/shell/kit/TestSchild'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, BREITE } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useAnkunft } from '@/shell/useAnkunft'
import { useGehen } from '@/shell/useGehen'
import { useParameter } from '@/shell/useParameter'
import { Erinnern } from '../album/Erinnern'
import { EventChat } from '../chat/EventChat'
import { FreundeEinladen } from '../einladen/FreundeEinladen'
import { Reservierung } from '../reservierung/Reservierung'
import { hatReservierung } from '../reservierung/regeln'
import { TourUebersicht } from '../tour/TourUebersicht'
import { ErlebnisWerkzeuge } from '../werkzeuge/ErlebnisWerkzeuge'
import { Bewertung } from './Bewertung'
import { Heimwegfrage } from './Heimwegfrage'
import { Kopfkarte } from './Kopfkarte'
import { Leiste } from './Leiste'
import { Mitmachen } from './Mitmachen'
import { aufHeimweg, einladungscode, istDabei, laeuft } from './regeln'
import { Sicherheit } from './Sicherheit'
import { Teilnehmende } from './Teilnehmende'
import { useErlebnis } from './useErlebnis'
import { Zwischenhalte } from './Zwischenhalte'

interface Parameter {
  id: string
  einladung: string
  einladen: string
  /** "1" shows where a table can be reserved. */
  reservieren: string
  /** "1" opens the talk. */
  chat: string
}

/** An event or a tour: what it is, and all that the member can do with it. */
export function Erlebnis() {
  const { id = '', chat = '' } = useParameter<Parameter>()
  // Beside the inbox another one takes this one's place, and the way to its talk may lead from itself.
  return <DiesesErlebnis key={`${id} ${chat}`} />
}

function DiesesErlebnis() {
  const { id = '', einladung, einladen, reservieren, chat } = useParameter<Parameter>()
  const code = einladungscode(einladung)
  const { satz, tun, laeuft: beschaeftigt, fehler, gesagt } = useErlebnis(id, code)
  const { an, vorschau } = useFunktionen()
  const gehen = useGehen()
  /** Counts up with each wish to see the list of friends. */
  const [freunde, setFreunde] = useState(einladen === '1' ? 1 : 0)
  /** The same for the table. */
  const [tisch, setTisch] = useState(reservieren === '1' ? 1 : 0)
  const [reiter, setReiter] = useState<'info' | 'chat'>(chat === '1' ? 'chat' : 'info')
  /** Counts up with each notice that leads here: what it speaks of stands at the top. */
  const [ankunft, setAnkunft] = useState(0)
  const e = satz.daten
  const werkzeuge = (['erlebnis_werkzeuge', 'erlebnis_sicherheit', 'erlebnis_umkreis'] as const).some(an)

  const erinnern = (['erlebnis_album', 'anlass_planen', 'erlebnis_werkzeuge'] as const).some(an)
  const kopf = { titel: e?.titel ?? t('ui.events', 'Events'), unter: e && t(`raum.${e.raum}`, e.raum) }
  const zeigen = (neuer: 'info' | 'chat') => {
    setReiter(neuer)
    // What was asked for has been seen: the page is built anew when they come back.
    setFreunde(0)
    setTisch(0)
    // The others may have agreed on something in their talk.
    if (neuer === 'info') void satz.neuLaden()
  }
  useAnkunft(['anfang'], () => {
    setAnkunft((n) => n + 1)
    zeigen('info')
  })

  const wahl = e?.chat ? (
    <View style={stil.reiter}>
      <Reiter
        aktiv={reiter}
        onWahl={zeigen}
        werte={[
          ['info', t('ui.e_uebersicht', 'Übersicht')],
          ['chat', t('ui.r_chat', 'Chat')],
        ]}
      />
    </View>
  ) : undefined

  if (wahl && reiter === 'chat') return <EventChat id={id} kopf={kopf} darunter={wahl} />
  return (
    <View style={stil.alles}>
      <Seite key={ankunft} {...kopf} kopf={wahl} daten={satz} fehler={fehler}>
        {(e) => (
          <>
            <TestSchild an={vorschau('erlebnisse')} />
            {gesagt ? <Hinweis art="ok" text={gesagt} /> : null}
            {e.status === 'abgesagt' ? (
              <Hinweis art="warn" text={t('ui.e_abgesagt', 'Dieses Event wurde abgesagt.')} />
            ) : null}
            {aufHeimweg(e) ? <Heimwegfrage e={e} tun={tun} laeuft={beschaeftigt} /> : null}
            <Kopfkarte e={e} />
            <Mitmachen key={e.ich} e={e} einladung={code} tun={tun} laeuft={beschaeftigt} />
            {istDabei(e) && e.vorbei && e.status === 'offen' ? <Bewertung e={e} /> : null}
            {erinnern && e.vorbei ? <Erinnern key={`album ${e.ich}`} e={e} /> : null}
            {e.ich === 'host' ? <Teilnehmende e={e} tun={tun} laeuft={beschaeftigt} /> : null}
            {e.text ? <Schrift>{e.text}</Schrift> : null}
            <Zwischenhalte e={e} />
            {e.route && e.status === 'offen' ? <TourUebersicht e={e} route={e.route} /> : null}
            {e.ich !== 'host' && e.gezeigt?.length ? (
              <Schrift>
                {t('ui.e_mit_dabei', 'Mit dabei: ')}
                {e.gezeigt.join(', ')}
              </Schrift>
            ) : null}
            {istDabei(e) && an('partner') && hatReservierung(e) ? (
              <Reservierung e={e} onNeu={satz.neuLaden} zeigen={tisch} />
            ) : null}
            {e.einladen?.freunde || e.einladen?.link ? (
              <FreundeEinladen e={e} onNeu={satz.neuLaden} oeffnen={freunde} />
            ) : null}
            {istDabei(e) && laeuft(e) && !e.privat && an('stories') ? (
              <Knopf
                leise
                titel={t('ui.komm_mit_story', 'Story mit «Komm mit» teilen')}
                onPress={() => gehen({ pathname: '/story-neu', params: { komm: e.id } })}
              />
            ) : null}
            {werkzeuge ? <ErlebnisWerkzeuge e={e} onNeu={satz.neuLaden} /> : null}
            {erinnern && !e.vorbei ? <Erinnern key={`album ${e.ich}`} e={e} /> : null}
            <Sicherheit e={e} />
          </>
        )}
      </Seite>
      {e && laeuft(e) ? (
        <Leiste
          e={e}
          onEinladen={() => setFreunde((n) => n + 1)}
          onReservieren={an('partner') && e.reservieren?.length ? () => setTisch((n) => n + 1) : undefined}
        />
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  alles: { flex: 1 },
  // In the same place on both sides.
  reiter: { width: '100%', maxWidth: BREITE.formular, alignSelf: 'center', paddingVertical: ABSTAND.s },
})
