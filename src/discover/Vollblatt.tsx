import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Icon } from '@/shell/kit/Icon'
import { Rollraum } from '@/shell/kit/seite/Rollraum'
import { Textknopf } from '@/shell/kit/Textknopf'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

interface Props {
  /** For the screen reader. */
  name: string
  /** The way back is a word instead of a sign. */
  worte?: boolean
  onZu: () => void
  children: ReactNode
}

/** Slides over the whole screen, and leaves by the way back. */
export function Vollblatt({ name, worte, onZu, children }: Props) {
  const rand = useSafeAreaInsets()
  return (
    <Schicht gleitet name={name} onZu={onZu}>
      <View style={[stil.seite, { backgroundColor: F.nacht, paddingTop: rand.top }]}>
        <View style={[stil.spalte, stil.kopf]}>
          {worte ? (
            <Textknopf titel={t('app.zurueck', '‹ Zurück')} onPress={onZu} />
          ) : (
            <Tippflaeche role="button" aria-label={t('g.zurueck', 'Zurück')} onPress={onZu}>
              <Icon name="chevron-back" size={26} color={F.milch} />
            </Tippflaeche>
          )}
        </View>
        <Rollraum contentContainerStyle={[stil.spalte, { paddingBottom: rand.bottom + ABSTAND.xxl }]}>
          {children}
        </Rollraum>
      </View>
    </Schicht>
  )
}

const stil = StyleSheet.create({
  seite: { flex: 1 },
  kopf: { flexDirection: 'row', paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
  spalte: { width: '100%', maxWidth: BREITE.formular, alignSelf: 'center', gap: ABSTAND.l },
})
