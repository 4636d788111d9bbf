import type { Href } from 'expo-router'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Datensatz } from '../../daten/useDaten'
import { ABSTAND, BREITE, type Breite, RAND } from '../../masse'
import { F } from '../../thema'
import { type WiboProps, WiboRahmen } from '../../wibo/WiboRahmen'
import { Platz } from '../bewegung/Platz'
import { Fehler } from './Fehler'
import { Rollraum } from './Rollraum'
import { TastaturRaum } from './TastaturRaum'
import { type UmrissArt, Umrisse } from './Umrisse'
import { Unterkopf } from './Unterkopf'
import { useZiehen } from './useZiehen'

interface Rahmen {
  /** With one, even an empty one, the page has a header with the way back. */
  titel?: string
  unter?: string
  /** Buttons at the header's right end. */
  rechts?: ReactNode
  /** Where the way back leads when no screen lies below. */
  zurueck?: Href
  /** A header of another kind, such as a tab's `Kopf`; it stays too. */
  kopf?: ReactNode
  /** Cards and fields keep a margin in a narrower column; rows reach the edges of theirs. */
  breite?: Breite
  /** In the middle of the screen, as long as there is room. */
  mittig?: boolean
  /** The content scrolls by itself, as a `Liste` does, and keeps to the column by itself. */
  rolltSelbst?: boolean
  /** What comes or goes above this piece of the page, by its number, leaves it where the member sees it. */
  ortsfest?: number
  /** A finger moves something in the page, which keeps still meanwhile. */
  haelt?: boolean
  /** Of something that the member did here; a failed load speaks for itself. */
  fehler?: string
  /** It stands beside the window's main content. */
  daneben?: boolean
  /** Pimo shows the way here, to who has a guide. */
  wibo?: WiboProps
  /** Stays below what scrolls, above the keyboard too. */
  fuss?: ReactNode
  /** Lies behind everything. */
  hintergrund?: ReactNode
  /** Of the column that scrolls. */
  style?: StyleProp<ViewStyle>
}

type Inhalt<T> =
  | { daten?: undefined; children?: ReactNode; umrisse?: undefined; leer?: undefined }
  | {
      /** The record that the page shows, as `useDaten` gives it. */
      daten: Pick<Datensatz<T>, 'daten' | 'fehler' | 'neuLaden'> & Partial<Pick<Datensatz<T>, 'status'>>
      children: (daten: T) => ReactNode
      /** The shape of what comes, while it loads. */
      umrisse?: UmrissArt
      /** What takes the content's place where the record holds nothing, mostly a `Leer`. */
      leer?: (daten: T) => ReactNode
    }

/** The frame of a screen: ground, safe areas, header, column, room for the keyboard, and what a load has to say. */
export function Seite<T>(props: Rahmen & Inhalt<T>) {
  const { titel, unter, rechts, zurueck, kopf, breite = 'formular', hintergrund, daten } = props
  const rand = useSafeAreaInsets()
  const ziehen = useZiehen(daten?.neuLaden)
  const spalte = [stil.spalte, { maxWidth: BREITE[breite] }]
  const meldung = props.fehler || daten?.fehler
  // No new try brings back what is gone, or opens what is for others.
  const vergeblich = daten?.status === 404 || daten?.status === 403
  const laedt = daten && daten.daten === undefined

  const darunter =
    laedt && !meldung ? (
      <View style={[spalte, stil.rand, stil.laedt]}>
        <Umrisse art={props.umrisse} />
      </View>
    ) : props.rolltSelbst ? (
      inhalt(props)
    ) : (
      <Rollraum
        scrollEnabled={!props.haelt}
        refreshControl={daten && ziehen}
        maintainVisibleContentPosition={
          props.ortsfest === undefined ? undefined : { minIndexForVisible: props.ortsfest }
        }
        contentContainerStyle={[
          spalte,
          breite === 'formular' && stil.formular,
          props.mittig && stil.mittig,
          { paddingBottom: rand.bottom + ABSTAND.xxl },
          props.style,
        ]}
      >
        {inhalt(props)}
      </Rollraum>
    )

  return (
    <View
      role={props.daneben ? 'complementary' : 'main'}
      style={[stil.seite, { backgroundColor: F.nacht, paddingTop: rand.top }]}
    >
      {hintergrund}
      {titel === undefined ? null : <Unterkopf {...{ titel, unter, rechts, zurueck, breite }} />}
      {kopf ? <View style={spalte}>{kopf}</View> : null}
      <Platz>
        {meldung ? (
          <View style={[spalte, stil.meldung]}>
            <Fehler text={meldung} nochmal={props.fehler || vergeblich ? undefined : daten?.neuLaden} />
          </View>
        ) : null}
      </Platz>
      <TastaturRaum unten={0}>
        {props.wibo ? <WiboRahmen {...props.wibo}>{darunter}</WiboRahmen> : darunter}
        {props.fuss ? (
          <View style={[spalte, stil.fuss, { paddingBottom: rand.bottom + ABSTAND.s }]}>{props.fuss}</View>
        ) : null}
      </TastaturRaum>
    </View>
  )
}

function inhalt<T>({ daten, children, leer }: Inhalt<T>): ReactNode {
  if (!daten) return children
  const stand = daten.daten
  return stand === undefined ? null : leer?.(stand) || children(stand)
}

const stil = StyleSheet.create({
  seite: { flex: 1 },
  spalte: { width: '100%', alignSelf: 'center' },
  rand: { paddingHorizontal: RAND },
  laedt: { flex: 1 },
  fuss: { paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  meldung: { paddingHorizontal: RAND, paddingTop: ABSTAND.m, paddingBottom: ABSTAND.s },
  formular: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.l },
  mittig: { flexGrow: 1, justifyContent: 'center' },
})
