import { type ReactElement, useCallback, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useMedienwahl } from '@/media/senden/useMedienwahl'
import { useFokus } from '@/platform/useFokus'
import { AussehenCtx } from '@/shell/aussehen/useBlase'
import { Erscheint } from '@/shell/kit/bewegung/Erscheint'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Daneben } from '@/shell/kit/blatt/Daneben'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Fehler } from '@/shell/kit/seite/Fehler'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { Umrisse } from '@/shell/kit/seite/Umrisse'
import { ABSTAND, BREITE } from '@/shell/masse'
import { t } from '@/shell/texte'
import { anhalten } from '@/shell/ton/spieler'
import { ChatHintergrund } from '../aussehen/ChatHintergrund'
import { useWirksam } from '../aussehen/useChatAussehen'
import { AuswahlLeiste } from '../auswahl/AuswahlLeiste'
import { FixiertLeiste } from '../auswahl/FixiertLeiste'
import { NachrichtBlatt } from '../auswahl/NachrichtBlatt'
import { useTaten } from '../auswahl/useTaten'
import { BeilagenBlatt } from '../beilage/BeilagenBlatt'
import type { Chatart } from '../chatart'
import { type Hier, HierCtx } from '../hier'
import type { ChatAnruf, Fixiert, NachrichtId } from '../typen'
import { useUnterwegs } from '../unterwegs/useUnterwegs'
import { Schreibzeile } from '../verfassen/Schreibzeile'
import { useVerfassen } from '../verfassen/useVerfassen'
import type { Seiten } from '../verlauf/useSeiten'
import { Nachrichten } from './Nachrichten'
import type { ZeitleisteRef } from './Zeitleiste'

interface Props {
  /** The chat's: what is begun here belongs to it. */
  id: string
  art: Chatart
  /** None until they are loaded. */
  seiten?: Seiten
  anrufe?: readonly ChatAnruf[]
  fixiert?: readonly Fixiert[]
  /** Seconds after which new messages vanish. */
  timer?: number
  /** Above the talk; gives way to what can be done with the messages selected. */
  kopf?: ReactElement
  /** Between the header and the talk. */
  karte?: ReactElement
  /** Above the composer, while the member may write. */
  anstoss?: ReactElement
  /** Stands in the talk until its first message. */
  leer?: ReactElement
  /** Stands in the empty composer. */
  platz: string
  /** Why the member can't write: stands in the composer's place. */
  sperre?: string
  /** Even then they may react. */
  mitmachen?: boolean
  /** What the member can do about it. */
  ausweg?: ReactElement
  /** A text that the way here brought along. */
  entwurf?: string
  /** Ready for typing at once. */
  fokus?: boolean
  fehler: string
  /** Loads the talk again, where it is not there for that failure. */
  nochmal?: () => Promise<unknown>
  /** The empty text takes the last failure away. */
  onFehler: (fehler: string) => void
  /** The key of the member's own colours and background for this chat, where it can have some. */
  aussehen?: string
  /** Calls whoever the member talks with here. */
  anrufen?: (video: boolean) => void
  /** Sends them a snap in return for theirs. */
  snapAntworten?: () => void
}

/** The talk of a chat, of whatever kind: what has been said, and what one does with it and adds to it. */
export function Gespraech(props: Props) {
  const { id, art, seiten, anrufe, fixiert, kopf, karte, anstoss, leer } = props
  const wirksam = useWirksam(props.aussehen)
  const {
    platz,
    sperre,
    ausweg,
    entwurf,
    fokus = false,
    fehler,
    nochmal,
    onFehler,
    anrufen,
    snapAntworten,
  } = props
  const liste = useRef<ZeitleisteRef>(null)
  const [dank, setDank] = useState('')
  const [tafel, setTafel] = useState(false)
  const [beilagen, setBeilagen] = useState<'menue' | 'ort'>()
  const melden = useCallback(
    (text: string) => {
      setDank('')
      onFehler(text)
    },
    [onFehler],
  )
  const [fern, setFern] = useState(false)
  const ende = useUnterwegs(id, art, seiten?.ende)
  // What is on its way stands at the talk's end.
  const nachrichten = seiten?.spaeter ? seiten.nachrichten : ende
  const verfassen = useVerfassen({ id, art, entwurf, nachrichten: seiten?.ende })
  const taten = useTaten({
    art,
    nachrichten,
    fixiert,
    darfReagieren: !sperre || props.mitmachen === true,
    verfassen,
    melden,
    danken: setDank,
  })
  const { fixierte } = taten
  const { medienSenden } = verfassen
  const medien = useMedienwahl({ senden: async (alle) => medienSenden?.(alle), onFehler: melden })
  const waehlt = taten.gewaehlt.length > 0

  // A voice stays in its chat.
  useFokus(useCallback(() => () => anhalten(), []))

  const holen = seiten?.holen
  const hinScrollen = useCallback(
    async (welche: NachrichtId) => {
      try {
        if (await holen?.(welche)) liste.current?.hinScrollen(welche)
      } catch (fehler) {
        melden((fehler as Error).message)
      }
    },
    [holen, melden],
  )
  const hier: Hier = useMemo(
    () => ({
      anderer: art.anderer,
      gesperrt: Boolean(sperre),
      melden,
      danken: setDank,
      auffrischen: () => (art.auffrischen ?? art.angekommen)(),
      hinScrollen,
      anrufen,
      snapAntworten,
    }),
    [melden, art, sperre, hinScrollen, anrufen, snapAntworten],
  )

  async function zumNeuesten() {
    const letzte = seiten?.ende.at(-1)
    if (!seiten?.spaeter || !letzte) return liste.current?.zumEnde()
    await seiten.neueste()
    liste.current?.hinScrollen(letzte.id)
  }

  function gesendet() {
    if (seiten?.spaeter) zumNeuesten()
    melden('')
  }

  return (
    <AussehenCtx value={wirksam}>
      <HierCtx value={hier}>
        <TastaturRaum onOffen={() => seiten?.spaeter || liste.current?.zumEnde()}>
          {waehlt ? (
            <Erscheint>
              <AuswahlLeiste
                art={art}
                gewaehlt={taten.gewaehlt}
                darfSchreiben={!sperre}
                fixiert={fixierte.istFixiert(taten.gewaehlt[0])}
                onZu={taten.auswahlZu}
                onTat={taten.tun}
              />
            </Erscheint>
          ) : (
            kopf
          )}
          <Platz>
            {waehlt || !fixierte.liste.length ? null : (
              <FixiertLeiste
                fixiert={fixierte.liste}
                nummer={fixierte.nummer}
                onTipp={(eintrag) => {
                  hinScrollen(eintrag.id)
                  fixierte.weiter()
                }}
                onLoesen={sperre ? undefined : (eintrag) => fixierte.fixieren(eintrag, false)}
              />
            )}
          </Platz>
          <Platz>
            {fehler || dank ? (
              <View style={stil.meldung}>
                {fehler ? <Fehler text={fehler} nochmal={nochmal} /> : <Hinweis art="ok" text={dank} />}
              </View>
            ) : null}
          </Platz>
          <Platz>{karte}</Platz>
          <View style={stil.gespraech}>
            <ChatHintergrund w={wirksam} />
            {nachrichten ? (
              <Nachrichten
                key={id}
                ref={liste}
                nachrichten={nachrichten}
                seiten={seiten}
                anrufe={anrufe}
                benannt={art.benannt}
                leer={leer}
                auswahl={taten.ids}
                taten={taten.zeile}
                onFern={setFern}
              />
            ) : fehler ? null : (
              <View style={stil.umrisse}>
                <Umrisse art="gespraech" />
              </View>
            )}
            {fern || seiten?.spaeter ? (
              <View style={stil.neueste}>
                <Rundknopf
                  icon="chevron-down"
                  label={t('gc.neueste', 'Zu den neuesten Nachrichten')}
                  groesse={44}
                  onPress={zumNeuesten}
                />
              </View>
            ) : null}
            {tafel ? <Daneben onZu={() => setTafel(false)} style={stil.dunkel} /> : null}
          </View>
          <View style={stil.fuss}>
            <Platz>{sperre ? null : anstoss}</Platz>
            {sperre ? (
              <View style={stil.meldung}>
                <Hinweis text={sperre} />
                {ausweg}
              </View>
            ) : (
              <Schreibzeile
                verfassen={verfassen}
                erwaehnenIn={art.erwaehnenIn}
                nachrichten={nachrichten}
                bisEnde={!seiten?.spaeter}
                platz={platz}
                tafel={tafel}
                onTafel={setTafel}
                fokus={fokus}
                onMedien={medienSenden && medien.waehlen}
                plus={art.beilagen && (() => setBeilagen('menue'))}
                onStandort={art.beilagen && (() => setBeilagen('ort'))}
                onGesendet={gesendet}
              />
            )}
          </View>
        </TastaturRaum>
        {medien.blatt}
        {art.beilagen ? (
          <BeilagenBlatt
            {...art.beilagen}
            offen={beilagen}
            nachrichten={seiten?.ende}
            timer={props.timer}
            onZu={() => setBeilagen(undefined)}
            onFehler={melden}
            onDokument={(datei) => {
              verfassen.dokumentSenden?.(datei)
              gesendet()
            }}
            onGesendet={(antwort) => {
              art.angekommen(antwort)
              gesendet()
            }}
          />
        ) : null}
        <NachrichtBlatt blatt={taten.blatt} onReagieren={taten.zeile.reagieren} onZu={taten.blattZu} />
      </HierCtx>
    </AussehenCtx>
  )
}

const stil = StyleSheet.create({
  meldung: {
    width: '100%',
    maxWidth: BREITE.liste,
    alignSelf: 'center',
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.s,
    gap: ABSTAND.s,
  },
  gespraech: { flex: 1 },
  // At the end of the talk's column.
  neueste: {
    position: 'absolute',
    bottom: ABSTAND.m,
    alignSelf: 'center',
    alignItems: 'flex-end',
    width: '100%',
    maxWidth: BREITE.liste,
    paddingHorizontal: ABSTAND.m,
    pointerEvents: 'box-none',
  },
  umrisse: {
    flex: 1,
    justifyContent: 'flex-end',
    width: '100%',
    maxWidth: BREITE.liste,
    alignSelf: 'center',
    paddingHorizontal: ABSTAND.m,
    overflow: 'hidden',
  },
  dunkel: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(10,4,14,.4)' },
  // As wide as the rows of the talk above.
  fuss: { flexShrink: 1, width: '100%', maxWidth: BREITE.liste, alignSelf: 'center' },
})
