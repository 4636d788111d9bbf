import type { ReactNode } from 'react'
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native'
import { useEinfach } from '../einfach/einfach'
import { ABSTAND, RAND } from '../masse'
import { F } from '../thema'
import { useGross } from '../useGross'
import { Schrift, type SchriftProps } from './Schrift'

interface Props extends Pick<PressableProps, 'onPress' | 'onLongPress' | 'aria-label' | 'aria-expanded'> {
  /** Drawn in the size that rows have in the mode of the moment; it may be a button of its own. */
  bild: (groesse: number) => ReactNode
  name: string
  /** Of the name, where it says something. */
  farbe?: SchriftProps['farbe']
  /** Small signs that belong to the name. */
  zeichen?: ReactNode
  zeit?: string
  /** The one line of colour, between name and preview. */
  mitte?: ReactNode
  vorschau?: ReactNode
  /** At the preview's end, such as a count. */
  schild?: ReactNode
  /** Something in it waits for the member. */
  neu?: boolean
  /** A button beside the words. */
  rechts?: ReactNode
  /** What it leads to stands open beside the list. */
  offen?: boolean
  /** It steps back behind the others. */
  blass?: boolean
}

/** A row of a list: a picture, a name with its time, and a line of what is inside. All of it answers to a tap. */
export function Listenzeile({
  bild,
  name,
  farbe,
  zeichen,
  zeit,
  mitte,
  vorschau,
  schild,
  neu,
  rechts,
  offen,
  blass,
  ...druck
}: Props) {
  const einfach = useEinfach()
  const gross = useGross()
  const ruhig = einfach ? 'milch' : 'nebel'
  return (
    <View style={[stil.zeile, einfach && stil.einfach, blass && stil.blass]}>
      {/* Behind the rest, which may hold buttons of its own. */}
      <Pressable
        role="button"
        aria-label={[name, typeof vorschau === 'string' && vorschau, zeit].filter(Boolean).join(', ')}
        delayLongPress={350}
        // Whoever holds it and thinks better of it has not tapped.
        onLongPress={nichts}
        {...druck}
        {...(offen && GERADE_HIER)}
        style={({ pressed }) => [
          StyleSheet.absoluteFill,
          (pressed || offen) && { backgroundColor: F.pflaume },
        ]}
      />
      {bild(einfach ? 64 : 56)}
      <View aria-hidden style={stil.worte}>
        <View style={[stil.linie, gross && stil.umbruch]}>
          <View style={stil.name}>
            <Schrift numberOfLines={1} farbe={farbe} staerke={neu ? 700 : 400} style={stil.schmal}>
              {name}
            </Schrift>
            {zeichen}
          </View>
          <Schrift art="klein" farbe={neu ? 'korall' : ruhig}>
            {zeit}
          </Schrift>
        </View>
        {mitte}
        {vorschau || schild ? (
          <View style={stil.letztes}>
            <Schrift
              art="neben"
              numberOfLines={gross ? 2 : 1}
              farbe={neu ? 'milch' : ruhig}
              staerke={neu ? 600 : 400}
              style={stil.vorschau}
            >
              {vorschau}
            </Schrift>
            {schild}
          </View>
        ) : null}
      </View>
      {rechts}
    </View>
  )
}

const nichts = () => undefined

/** For browsers; React Native has no word for it. */
const GERADE_HIER = { 'aria-current': 'page' } as object

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    paddingVertical: 10,
    paddingHorizontal: RAND,
  },
  einfach: { paddingVertical: ABSTAND.l },
  blass: { opacity: 0.8 },
  worte: { flex: 1, gap: 2, pointerEvents: 'none' },
  linie: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: ABSTAND.s },
  // In large type a name would be cut to a letter to keep the time beside it.
  umbruch: { flexWrap: 'wrap', rowGap: 0 },
  name: { flexShrink: 1, flexDirection: 'row', alignItems: 'baseline', gap: ABSTAND.xs },
  schmal: { flexShrink: 1 },
  // As high as a count, so that all rows are alike.
  letztes: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, minHeight: 22 },
  vorschau: { flex: 1 },
})
