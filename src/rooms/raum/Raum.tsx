import { type ReactElement, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSchloss, useTuerZu } from '@/chats/schloss/schloss'
import { Tuer } from '@/chats/schloss/Tuer'
import { raumName } from '@/chats/zeile/herkunft'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { raumnummer } from '@/shell/eigenerRaum'
import { Reiter } from '@/shell/kit/feld/Reiter'
import { Hinweis } from '@/shell/kit/Hinweis'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { TestSchild } from '@/shell/kit/TestSchild'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useAnkunft } from '@/shell/useAnkunft'
import { useParameter } from '@/shell/useParameter'
import { THEMEN } from '@/texts/kennungen/themen'
import type { Kundenraum } from '../typen'
import { Beitrittskarte } from './Beitrittskarte'
import { DirektBlatt } from './direkt/DirektBlatt'
import { RaumEvents } from './events/RaumEvents'
import { EigeneLeute } from './leute/EigeneLeute'
import { Themenleute } from './leute/Themenleute'
import { RaumChat } from './RaumChat'
import { RaumStand } from './RaumStand'
import { RaumStories } from './RaumStories'
import { holtDazu } from './raummenue'
import { untertitel } from './untertitel'
import { useRaumtaten } from './useRaumtaten'

/** Others come, go and hand on rights while one talks there. */
const TAKT_MS = 30_000

/** The back end's answer while the member has locked the room, and not opened the lock. */
const VERSCHLOSSEN = 423

/** A room: of a topic by its key, or of a member's own by "k_" and its number. */
export function Raum() {
  const { id, wieder } = useParameter<{ id: string; wieder: string }>()
  // Beside the inbox another room takes this one's place.
  return <DieserRaum key={id} raum={id} wieder={wieder} />
}

type Reitername = 'chat' | 'events' | 'stories' | 'leute'

/** With `wieder`, an experience, its members plan to meet again. */
function DieserRaum({ raum, wieder = '' }: { raum: string; wieder?: string }) {
  const nummer = raumnummer(raum)
  const offen = useSchloss() ? '?offen=1' : ''
  const satz = useDaten<Kundenraum>(nummer === undefined ? null : pfad`/me/kunden-raeume/${nummer}` + offen, {
    alle: TAKT_MS,
  })
  const zu = satz.status === VERSCHLOSSEN
  useTuerZu()
  // Whoever has been sent away no longer reads who is there.
  const eigener = satz.status === 404 ? undefined : satz.daten
  const [reiter, setReiter] = useState<Reitername>(wieder ? 'events' : 'chat')
  const wechseln = (neuer: typeof reiter) => {
    setReiter(neuer)
    // Others have come and gone while the member talked.
    if (neuer === 'leute' && nummer !== undefined) void satz.neuLaden()
  }
  const [meldung, setMeldung] = useState<{ art: 'fehler' | 'ok'; text: string }>()
  const melden = (text: string) => setMeldung(text ? { art: 'fehler', text } : undefined)
  useAnkunft(['events'], () => setReiter('events'))
  // An address may hold any words.
  const thema = THEMEN.find((eines) => eines === raum)
  const titel = nummer === undefined ? raumName({ raum: thema }) : (eigener?.name ?? '')
  const laden = satz.neuLaden
  const { menue, einladen } = useRaumtaten({
    ...{ raum, titel, eigener, laden, melden },
    danken: (text) => setMeldung({ art: 'ok', text }),
  })
  const { an, vorschau } = useFunktionen()
  const draussen = eigener?.drin === false
  const gruppe = eigener?.gruppe === true
  const leute = reiter === 'leute'
  // The chat tells what has become of a room that doesn't come.
  const gezeigt = nummer !== undefined && !eigener && satz.fehler && !zu ? 'chat' : reiter
  // Of a room that is gone, or that the member never was in, there is nothing to do or to see.
  const da = nummer === undefined || eigener !== undefined

  const kopf = {
    titel,
    unter: untertitel(raum, eigener),
    zurueck: '/(tabs)/matches',
    breite: 'liste',
    rechts: (
      <>
        {gruppe && (
          <KopfKnopf
            name={leute ? 'chatbubbles-outline' : 'people-outline'}
            label={leute ? t('ui.r_chat', 'Chat') : t('gg.mitglieder', 'Mitglieder')}
            onPress={() => wechseln(leute ? 'chat' : 'leute')}
          />
        )}
        {da && (
          <KopfKnopf name="ellipsis-vertical" label={t('ea.mehr', 'Mehr')} onPress={() => void menue()} />
        )}
      </>
    ),
  } as const

  const darunter: ReactElement = (
    <View style={stil.darunter}>
      {meldung && (
        <View style={stil.rand}>
          <Hinweis {...meldung} />
        </View>
      )}
      <RaumStand eigener={eigener} thema={raum} />
      {da && !gruppe && !draussen && (
        <View style={stil.reiter}>
          <Reiter
            aktiv={reiter}
            onWahl={wechseln}
            werte={[
              ['chat', t('ui.r_chat', 'Chat')],
              ...(an('erlebnisse') ? [['events', t('ui.r_events', 'Events')] as const] : []),
              ...(an('stories') ? [['stories', t('ui.r_stories', 'Stories')] as const] : []),
              ['leute', t('ui.r_leute', 'Leute')],
            ]}
          />
        </View>
      )}
      {nummer !== undefined && <TestSchild an={vorschau('kunden_raeume')} />}
    </View>
  )

  // The chat has a door of its own, behind which it keeps what was begun.
  if (zu && gezeigt !== 'chat') return <Tuer laden={laden} />
  return (
    <>
      {draussen && eigener && nummer !== undefined ? (
        <Seite {...kopf} kopf={darunter} style={stil.karten}>
          <Beitrittskarte nummer={nummer} raum={eigener} laden={laden} />
        </Seite>
      ) : leute && eigener ? (
        <Seite {...kopf} kopf={darunter} rolltSelbst>
          <EigeneLeute
            {...{ raum, eigener, laden, melden }}
            onDazu={holtDazu(raum, eigener) ? einladen : undefined}
          />
        </Seite>
      ) : leute && nummer === undefined ? (
        <Seite {...kopf} kopf={darunter} style={stil.karten}>
          <Themenleute raum={raum} />
        </Seite>
      ) : gezeigt === 'events' && !gruppe ? (
        <Seite {...kopf} kopf={darunter} style={stil.karten}>
          <RaumEvents
            thema={nummer === undefined ? thema : eigener?.thema}
            eigener={eigener}
            nummer={nummer}
            kid={eigener && an('anlass_planen') ? nummer : undefined}
            wieder={wieder}
          />
        </Seite>
      ) : gezeigt === 'stories' && !gruppe ? (
        <Seite {...kopf} kopf={darunter} style={stil.karten}>
          <RaumStories raum={raum} kunde={nummer !== undefined} />
        </Seite>
      ) : (
        <RaumChat raum={raum} eigener={eigener} kopf={kopf} darunter={darunter} wartet={satz.laedt} />
      )}
      <DirektBlatt />
    </>
  )
}

const stil = StyleSheet.create({
  darunter: { width: '100%', maxWidth: BREITE.liste, alignSelf: 'center' },
  rand: { paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  karten: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.l },
  reiter: { paddingTop: ABSTAND.s },
})
