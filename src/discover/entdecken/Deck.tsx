import { type ReactNode, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View, type ViewInstance } from 'react-native'
import type { Erlebnis } from '@/experiences/typen'
import { fokusWeiter } from '@/platform/bedienung'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { BetriebKarte } from '../karten/BetriebKarte'
import { EventKarte } from '../karten/EventKarte'
import { RundAktion, type RundAktionProps } from '../karten/RundAktion'
import { WischKarte } from '../karten/WischKarte'
import type { Werfbar } from '../karten/Wurfkarte'
import type { Antwortart, Vorschlag, WischBetrieb } from '../typen'
import type { Eintrag } from './stapel'
import { Voraus } from './Voraus'

/** Who taps on quickly still means the card before: one of another kind is answered once there was time to see it. */
const SEHEN_MS = 400

/** An event is joined at once, and its host hears of it: nobody does so who swipes on at an even pace. */
const EVENT_SEHEN_MS = 700

interface Props {
  karten: readonly Eintrag[]
  /** Part of each card's name: with another one the cards lie at their place anew. */
  runde: number
  onPerson: (art: Antwortart, person: Vorschlag) => void
  onEvent: (art: Antwortart, event: Erlebnis) => void
  onBetrieb: (betrieb: WischBetrieb, verbergen?: boolean) => void
  onDetails: (eintrag: Eintrag) => void
  /** Takes the latest answer back, while one can be. */
  onZurueck?: () => void
  /** In place of cards, when there are none. */
  leer: ReactNode
  /** What there is to say about the last answer: the card gives way to it, the buttons stay where they are. */
  zuletzt?: ReactNode
  /** Something else has all the room. */
  verdeckt: boolean
}

/** The cards, of which two are drawn, and the buttons that answer for the one on top. */
export function Deck(props: Props) {
  const { karten, runde, onPerson, onEvent, onBetrieb, onDetails, onZurueck, leer, zuletzt, verdeckt } = props
  const oberste = useRef<Werfbar>(null)
  const erster = useRef<ViewInstance>(null)
  const [oben] = karten
  const gesehen = useGesehen(verdeckt ? undefined : oben?.typ === 'event' ? oben.e.id : oben?.typ, oben?.typ)
  const werfen = (art: Antwortart) => oberste.current?.werfen(art)

  function karte(eintrag: Eintrag, i: number) {
    const gemeinsam = { obenauf: i === 0, fest: !gesehen, ref: i === 0 ? oberste : undefined }
    const onAnsehen = () => onDetails(eintrag)
    if (eintrag.typ === 'person') {
      const { k } = eintrag
      return (
        <WischKarte
          key={`${k.user_id}:${runde}`}
          k={k}
          {...gemeinsam}
          onAktion={(art) => onPerson(art, k)}
          onDetails={onAnsehen}
        />
      )
    }
    if (eintrag.typ === 'event') {
      const { e } = eintrag
      return (
        <EventKarte
          key={`e${e.id}:${runde}`}
          e={e}
          {...gemeinsam}
          onAktion={(art) => onEvent(art, e)}
          onDetails={onAnsehen}
        />
      )
    }
    const { b } = eintrag
    return (
      <BetriebKarte
        key={`b${b.id}`}
        b={b}
        {...gemeinsam}
        onWeiter={() => onBetrieb(b)}
        onAnsehen={onAnsehen}
      />
    )
  }

  function knoepfe(): RundAktionProps[] {
    const nein = { text: '✕', bg: F.pflaumeHell }
    const mitte = { bg: F.violett, farbe: '#fff' }
    const ja = { gross: true, bg: F.korall, farbe: '#fff', onPress: () => werfen('ja') }
    if (oben?.typ === 'betrieb') {
      const leise = { bg: F.pflaumeHell, farbe: F.milch }
      const { b } = oben
      return [
        {
          ...nein,
          ...leise,
          label: t('ent.verbergen', 'Nicht mehr zeigen'),
          onPress: () => onBetrieb(b, true),
        },
        { ...ja, ...leise, text: '→', label: t('ent.naechste', 'Weiter') },
      ]
    }
    if (!oben) return []
    const fort = {
      ...nein,
      farbe: F.rotText,
      label: t('ent.nein', 'Nicht für mich'),
      onPress: () => werfen('nein'),
    }
    if (oben.typ === 'event') {
      return [
        fort,
        { ...mitte, text: '★', label: t('ent.merken', 'Merken'), onPress: () => werfen('sehr') },
        { ...ja, text: '✓', label: t('ent.dabei', 'Dabei') },
      ]
    }
    const { k } = oben
    return [
      fort,
      { ...mitte, text: '♥♥', label: t('ent.doppelherz', 'Doppelherz'), onPress: () => onPerson('sehr', k) },
      { ...ja, text: '♥', label: t('ent.herz', 'Gefällt mir') },
    ]
  }

  return (
    <View style={[stil.raum, oben && stil.breiter, verdeckt && stil.verdeckt]}>
      <Voraus karten={karten} />
      {/* The one on top comes last, and so lies above the next. */}
      {oben ? (
        <View style={stil.karten}>{karten.slice(0, 2).map(karte).reverse()}</View>
      ) : (
        <ScrollView contentContainerStyle={stil.leer}>{leer}</ScrollView>
      )}
      <View style={stil.spalte}>
        <Platz>{zuletzt}</Platz>
      </View>
      <View style={stil.knoepfe}>
        <View style={stil.seite}>
          {onZurueck && (
            <Rundknopf
              icon="arrow-undo"
              label={t('ew.rueckgaengig', 'Rückgängig')}
              groesse={48}
              onPress={() => {
                fokusWeiter(erster)
                if (!oberste.current?.fangen()) onZurueck()
              }}
            />
          )}
        </View>
        <View style={stil.mitte}>
          {knoepfe().map((knopf, i) => (
            <RundAktion key={knopf.text} ref={i ? undefined : erster} {...knopf} disabled={!gesehen} />
          ))}
        </View>
        <View style={stil.seite} />
      </View>
    </View>
  )
}

/** Whether this kind of card, or this event, has lain on top long enough to be seen. */
function useGesehen(was?: string, typ?: Eintrag['typ']): boolean {
  const [gesehen, setGesehen] = useState(was)
  useEffect(() => {
    const uhr = setTimeout(() => setGesehen(was), typ === 'event' ? EVENT_SEHEN_MS : SEHEN_MS)
    return () => clearTimeout(uhr)
  }, [was, typ])
  return gesehen === was
}

const stil = StyleSheet.create({
  raum: { flex: 1, marginTop: ABSTAND.xs, paddingHorizontal: RAND },
  breiter: { paddingHorizontal: RAND - ABSTAND.xs },
  verdeckt: { display: 'none' },
  // A person stands upright: in a wide window the cards stay narrow.
  karten: { flex: 1, width: '100%', maxWidth: 440, maxHeight: 720, alignSelf: 'center' },
  leer: { flexGrow: 1 },
  spalte: { width: '100%', maxWidth: 440, alignSelf: 'center' },
  knoepfe: { flexDirection: 'row', alignItems: 'center', minHeight: 78, paddingVertical: ABSTAND.s },
  // What can be taken back has its place from the start, and the same room stays free on the right: whatever comes and
  // goes beside them, the answers stand in the middle.
  seite: { flexGrow: 1, flexBasis: 0, minWidth: 48 },
  mitte: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexBasis: 238,
    flexShrink: 1,
  },
})
