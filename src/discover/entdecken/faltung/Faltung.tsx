import { type ReactNode, useEffect, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { fokusMerken } from '@/platform/bedienung'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Icon } from '@/shell/kit/Icon'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useNach } from '@/shell/useNach'
import { useZurueck } from '@/shell/wege/useZurueck'

interface Props {
  /** What is chosen inside, which the line tells while it is folded. */
  text: string
  /** What glows inside, in words. */
  leuchtet?: string
  offen: boolean
  onPress: () => void
  /** What else stands above the cards, in its order: before the choices, and behind them. */
  davor: ReactNode
  danach: ReactNode
  /** The choices that the line tells. */
  children: ReactNode
}

/** Until then the first card has the line and the processor for itself. */
const RUHE_S = 1

/** One line above the cards. Unfolded it takes their room, and shows the choices, however low the window is. */
export function Faltung({ text, leuchtet, offen, onPress, davor, danach, children }: Props) {
  // Loaded before it opens: what came in above the choices later would move them under the finger.
  const geladen = useNach(RUHE_S) || offen
  const rolle = useRef<ScrollViewInstance>(null)
  const [hoehe, setHoehe] = useState(0)
  const [ende, setEnde] = useState(0)
  const gemessen = offen && hoehe > 0 && ende > 0
  useZurueck(offen, onPress)
  useEffect(() => (offen ? fokusMerken() : undefined), [offen])

  // biome-ignore lint/correctness/useExhaustiveDependencies: once an opening, then the member scrolls.
  useEffect(() => {
    if (gemessen) rolle.current?.scrollTo({ y: Math.max(0, ende - hoehe), animated: false })
  }, [gemessen])

  return (
    <>
      <Tippflaeche
        role="button"
        aria-label={[`${t('ent.filter', 'Filter')}: ${text}`, leuchtet].filter(Boolean).join(', ')}
        aria-expanded={offen}
        onPress={onPress}
        style={({ pressed }) => [
          stil.zeile,
          { backgroundColor: pressed ? F.pflaumeHell : F.pflaume, borderColor: F.linie },
        ]}
      >
        <Icon name="options-outline" size={18} color={F.nebel} />
        <Schrift art="neben" staerke={600} numberOfLines={1} style={stil.text}>
          {text}
        </Schrift>
        {leuchtet && !offen && (
          <View style={stil.ring}>
            <Farbverlauf />
            <View style={[stil.mitte, { backgroundColor: F.pflaume }]} />
          </View>
        )}
        <Icon name={offen ? 'chevron-up' : 'chevron-down'} size={18} color={F.nebel} />
      </Tippflaeche>
      {geladen && (
        <View style={offen ? stil.raum : stil.zu}>
          <ScrollView ref={rolle} onLayout={({ nativeEvent }) => setHoehe(nativeEvent.layout.height)}>
            <View style={stil.inhalt}>
              {davor}
              <View
                onLayout={({ nativeEvent: { layout } }) => setEnde(layout.y + layout.height)}
                style={stil.wahl}
              >
                {children}
              </View>
              {danach}
            </View>
          </ScrollView>
          <Knopf titel={t('app.fertig', 'Fertig')} onPress={onPress} style={stil.fertig} />
        </View>
      )}
    </>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    minHeight: TIPP,
    marginHorizontal: RAND,
    paddingHorizontal: ABSTAND.l,
    borderWidth: 1,
    borderRadius: R.pille,
  },
  text: { flex: 1 },
  ring: { width: 20, height: 20, padding: 3 },
  mitte: { flex: 1, borderRadius: R.pille },
  raum: { flex: 1 },
  zu: { display: 'none' },
  inhalt: { gap: ABSTAND.s, paddingVertical: ABSTAND.xs },
  wahl: { gap: ABSTAND.s },
  fertig: { marginHorizontal: RAND, marginVertical: ABSTAND.s },
})
