import { type ComponentProps, type ReactElement, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LaufenderAnruf } from '@/calls/gruppe/LaufenderAnruf'
import { useGruppeRufen } from '@/calls/gruppe/useGruppeRufen'
import { Gespraech } from '@/chats/gespraech/Gespraech'
import { Still } from '@/chats/gespraech/Still'
import { Chatseite } from '@/chats/schloss/Chatseite'
import { useBildschutz } from '@/media/useBildschutz'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { raumnummer } from '@/shell/eigenerRaum'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Unterkopf } from '@/shell/kit/seite/Unterkopf'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Kundenraum, RaumchatZeile } from '../typen'
import { Beitreten } from './Beitreten'
import { Design } from './Design'
import { Draussen } from './Draussen'
import { duAls } from './duAls'
import { raumart } from './raumart'
import { Sichtbarkeitswahl } from './Sichtbarkeitswahl'
import { schreibsperre } from './schreibsperre'
import { untertitel } from './untertitel'
import { useRaumchat } from './useRaumchat'

/** Not let in, gone, or not open before the member has said where they live. */
const DRAUSSEN = [403, 404, 409]

interface Props {
  raum: string
  /** The record of an own room. */
  eigener?: Kundenraum
  kopf: ComponentProps<typeof Unterkopf>
  /** Between the header and the talk. */
  darunter: ReactElement
  /** It is not known yet whether the member belongs here. */
  wartet: boolean
}

/** All who are in a room talk. */
export function RaumChat({ raum, eigener, kopf, darunter, wartet }: Props) {
  const {
    daten: stand,
    seiten,
    verschlossen,
    fehler: ladefehler,
    status = 0,
    laden,
    nachrichtAendern,
  } = useRaumchat(pfad`/me/raumchats/${raum}`)
  const sperre = schreibsperre(stand, eigener)
  const anonym = stand?.sichtbar === 'anonym'
  const art = useMemo(
    () => raumart({ raum, laden, nachrichtAendern, darfSchreiben: !sperre, anonym }),
    [raum, laden, nachrichtAendern, sperre, anonym],
  )
  const nummer = raumnummer(raum)
  const aussehen = nummer !== undefined ? `g:${raum}` : undefined
  const [fehler, setFehler] = useState('')
  const { laeuft, rufen } = useGruppeRufen(nummer, kopf.titel, setFehler)
  useBildschutz(stand?.bildschutz === true)

  // Out of reach the talk stays in sight, with what waits to be sent; who may no longer see it does not.
  const weg = !verschlossen && ladefehler && DRAUSSEN.includes(status)
  // A topic's chat has a door: whoever is in the topic may come in.
  const tuer = useDaten<{ chats?: RaumchatZeile[] }>(weg && status === 403 ? '/me/raumchats' : null)
  const offen = tuer.daten?.chats?.find((chat) => chat.raum === raum && !chat.drin)
  return (
    <Chatseite zu={verschlossen} laden={laden}>
      <Unterkopf
        {...kopf}
        unter={untertitel(raum, eigener && { ...eigener, mitglieder: stand?.leute ?? eigener.mitglieder })}
      />
      {darunter}
      {weg && offen ? (
        <Beitreten chat={offen} laden={laden} />
      ) : weg ? (
        !tuer.laedt && !wartet && <Draussen chat={`raum ${raum}`} text={ladefehler} status={status} />
      ) : (
        <Gespraech
          id={`raum ${raum}`}
          art={art}
          aussehen={aussehen}
          seiten={seiten}
          timer={stand?.timer}
          kopf={
            stand && (
              <View style={stil.kopf}>
                <Schrift art="klein" farbe="nebel" style={stil.wer}>
                  {duAls(stand.ich?.name, stand.leute)}
                </Schrift>
                {aussehen ? <Design chat={aussehen} /> : null}
                {rufen && !sperre && (
                  <>
                    <KopfKnopf
                      name="videocam-outline"
                      label={t('ga.videoanruf', 'Gruppen-Videoanruf')}
                      onPress={() => rufen(true)}
                    />
                    <KopfKnopf
                      name="call-outline"
                      label={t('ga.sprachanruf', 'Gruppen-Sprachanruf')}
                      onPress={() => rufen(false)}
                    />
                  </>
                )}
                {stand.sichtbar && (
                  <Sichtbarkeitswahl
                    raum={raum}
                    sichtbar={stand.sichtbar}
                    laden={laden}
                    onFehler={setFehler}
                  />
                )}
              </View>
            )
          }
          karte={laeuft && <LaufenderAnruf anruf={laeuft} />}
          leer={<Still text={t('ui.chat_leer', 'Noch still hier. Sag hallo!')} />}
          sperre={sperre}
          mitmachen
          platz={t('ui.an_alle', 'An alle im Raum …')}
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
  kopf: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    maxWidth: BREITE.liste,
    alignSelf: 'center',
    paddingLeft: ABSTAND.m,
    // Its button stands below those of the header.
    paddingRight: RAND,
  },
  wer: { flex: 1, paddingVertical: ABSTAND.s, paddingRight: ABSTAND.s },
})
