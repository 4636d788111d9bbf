/*
 * Lays a scrolling list of actions below the chat's header, with a dimmed surface around it.
 * Whether it is open is up to the parent: `onZu` goes to the layer and to the dimmed surface, and
 * both only ask for closing. A row calls nothing but its own `onPress`, so whoever supplies that
 * also decides what becomes of the menu after a choice.
 */
import type { ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { EINFACH_TIPP, useEinfach } from '@/shell/einfach/einfach'
import { Daneben } from '@/shell/kit/blatt/Daneben'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { useKopfhoehe } from '@/shell/kit/seite/Kopfzeile'
import { ABSTAND, BREITE } from '@/shell/masse'
import { useSpalte } from '@/shell/spalte'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

interface Props {
  offen: boolean
  onZu: () => void
  children: ReactNode
  /** A button below the rows: it is none of them to a screen reader. */
  knopf?: ReactNode
  /** Rows that stand apart, at the end. */
  weitere?: ReactNode
}

/** A list of actions that hangs from the right end of a chat's header. */
export function Menue({ offen, onZu, children, knopf, weitere }: Props) {
  // Caps the list's height: a window 800 high leaves it 680, and longer content scrolls.
  const { height } = useWindowDimensions()
  const spalte = useSpalte()
  const { top } = useSafeAreaInsets()
  const einfach = useEinfach()
  const kopf = useKopfhoehe()
  // Lines the menu up with content centred in the column. A column 200 wider than `BREITE.liste`
  // moves it in by a further 100; a narrower one would give a negative share, which `Math.max`
  // turns into 0 so that the menu does not slide out past the edge.
  const rechts = spalte.rechts + Math.max(0, (spalte.breite - BREITE.liste) / 2) + ABSTAND.s
  return (
    <Schicht offen={offen} name={t('ea.mehr', 'Mehr')} onZu={onZu}>
      <ScrollView
        tabIndex={-1}
        style={[
          stil.liste,
          {
            top: top + kopf,
            right: rechts,
            width: einfach ? 320 : 280,
            maxHeight: height - 120,
            backgroundColor: F.pflaume,
            borderColor: F.linie,
          },
        ]}
      >
        <View role="menu">{children}</View>
        {knopf ? <View style={[stil.teil, stil.knopf, { borderColor: F.linie }]}>{knopf}</View> : null}
        {weitere ? (
          <View role="menu" style={[stil.teil, { borderColor: F.linie }]}>
            {weitere}
          </View>
        ) : null}
      </ScrollView>
      {/* Last, so that keyboard focus starts in the list. */}
      <Daneben onZu={onZu} style={[StyleSheet.absoluteFill, stil.grund]} />
    </Schicht>
  )
}

interface ZeileProps {
  icon: IconName
  text: string
  /** At the row's end, such as a count. */
  rechts?: ReactNode
  onPress: () => void
  /**
   * Turns the icon and the text red; the press itself is handled no differently.
   */
  gefahr?: boolean
}

/**
 * Has the role `menuitem`, which belongs inside a `menu`: pass it as `children` or `weitere`, not
 * as `knopf`.
 */
export function MenueZeile({ icon, text, rechts, onPress, gefahr }: ZeileProps) {
  const einfach = useEinfach()
  // A minimum and not a fixed height, so that a label which wraps can make its row taller.
  const minHeight = einfach ? EINFACH_TIPP : 48
  return (
    <Pressable
      role="menuitem"
      onPress={onPress}
      style={({ pressed }) => [stil.zeile, { minHeight }, pressed && { backgroundColor: F.pflaumeHell }]}
    >
      <View style={stil.zeichen}>
        <Icon name={icon} size={einfach ? 24 : 20} color={gefahr ? F.rot : F.nebel} />
      </View>
      <Schrift farbe={gefahr ? 'rot' : 'milch'} style={stil.text}>
        {text}
      </Schrift>
      {rechts}
    </Pressable>
  )
}

/**
 * The `zIndex` of `liste` is needed because the dimmed surface is drawn after it and would
 * otherwise cover it. `maxWidth` matters on narrow screens: in a parent 320 wide, the 320 of
 * simple mode shrinks to 288.
 */
const stil = StyleSheet.create({
  grund: { backgroundColor: 'rgba(10,4,14,.5)' },
  liste: {
    position: 'absolute',
    zIndex: 1,
    maxWidth: '90%',
    flexGrow: 0,
    borderRadius: R.mittel,
    borderWidth: 1,
  },
  teil: { borderTopWidth: 1 },
  knopf: { padding: ABSTAND.m },
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    paddingHorizontal: ABSTAND.l,
    paddingVertical: ABSTAND.s,
  },
  zeichen: { width: 24, alignItems: 'center' },
  text: { flex: 1 },
})
