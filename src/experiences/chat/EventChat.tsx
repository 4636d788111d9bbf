import { type ComponentProps, type ReactElement, useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ChatFort } from '@/chats/ChatFort'
import { Gespraech } from '@/chats/gespraech/Gespraech'
import { Still } from '@/chats/gespraech/Still'
import { Chatseite } from '@/chats/schloss/Chatseite'
import { useTuerZu } from '@/chats/schloss/schloss'
import { useBildschutz } from '@/media/useBildschutz'
import { duAls } from '@/rooms/raum/duAls'
import { useRaumchat } from '@/rooms/raum/useRaumchat'
import { pfad } from '@/shell/daten/pfad'
import { Schrift } from '@/shell/kit/Schrift'

import { Unterkopf } from '@/shell/kit/seite/Unterkopf'
import { ABSTAND, BREITE } from '@/shell/masse'
import { t } from '@/shell/texte'
import { eventart } from './eventart'

interface Props {
  id: string
  kopf: ComponentProps<typeof Unterkopf>
  /** Between the header and the talk. */
  darunter: ReactElement
}

/** Where those who take part agree on when, where, and who brings what. */
export function EventChat({ id, kopf, darunter }: Props) {
  const {
    daten: stand,
    seiten,
    verschlossen,
    fehler: ladefehler,
    status,
    laden,
    nachrichtAendern,
  } = useRaumchat(pfad`/me/erlebnisse/${id}/chat`)
  const art = useMemo(() => eventart({ id, laden, nachrichtAendern }), [id, laden, nachrichtAendern])
  const [fehler, setFehler] = useState('')
  useBildschutz(stand?.bildschutz === true)
  useTuerZu()

  return (
    <Chatseite zu={verschlossen} laden={laden}>
      <Unterkopf {...kopf} />
      {darunter}
      {status === 404 ? (
        <ChatFort chat={`event ${id}`} text={ladefehler} />
      ) : (
        <Gespraech
          id={`event ${id}`}
          art={art}
          seiten={seiten}
          kopf={
            stand?.ich && (
              <Schrift art="klein" farbe="nebel" style={stil.wer}>
                {duAls(stand.ich.name, stand.leute)}
              </Schrift>
            )
          }
          leer={
            <Still
              text={t('ui.e_chat_leer', 'Hier sprecht ihr euch ab — Treffpunkt, Zeit, wer bringt was.')}
            />
          }
          platz={t('ui.an_alle_event', 'An alle beim Event …')}
          fehler={fehler || ladefehler}
          nochmal={stand ? undefined : laden}
          onFehler={setFehler}
        />
      )}
    </Chatseite>
  )
}

const stil = StyleSheet.create({
  // As wide as the rows of the talk.
  wer: {
    width: '100%',
    maxWidth: BREITE.liste,
    alignSelf: 'center',
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.s,
  },
})
