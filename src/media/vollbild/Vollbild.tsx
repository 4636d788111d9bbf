import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'

interface Props {
  name?: string
  onZu: () => void
  /** At the left of the bar. */
  links?: ReactNode
  /** Buttons beside the one that closes. */
  knoepfe?: ReactNode
  /** What came of a tap here: the talk's own line lies below. */
  meldung?: string
  children: ReactNode
}

/** The black layer on which pictures and videos are seen as large as the screen. */
export function Vollbild({ name, onZu, links, knoepfe, meldung, children }: Props) {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <Schicht name={name} onZu={onZu}>
      <View style={[stil.grund, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={stil.leiste}>
          <View style={stil.links}>{links}</View>
          {knoepfe}
          <Rundknopf
            aufBild
            icon="close"
            label={t('g.schliessen', 'Schliessen')}
            groesse={44}
            onPress={onZu}
          />
        </View>
        {meldung ? (
          <View role="status" aria-live="polite" style={stil.meldung}>
            <Schrift art="neben" farbe="#ffffff">
              {meldung}
            </Schrift>
          </View>
        ) : null}
        <View style={stil.inhalt}>{children}</View>
      </View>
    </Schicht>
  )
}

const stil = StyleSheet.create({
  grund: { flex: 1, backgroundColor: '#050208' },
  leiste: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, padding: ABSTAND.s },
  links: { flex: 1, paddingLeft: ABSTAND.s },
  meldung: {
    marginHorizontal: ABSTAND.l,
    marginBottom: ABSTAND.s,
    padding: ABSTAND.m,
    borderRadius: 14,
    backgroundColor: 'rgba(255,255,255,.14)',
  },
  inhalt: { flex: 1 },
})
