/*
 * Draws a quote inside a bubble: a name, and at most two lines of what was said. Two senders must
 * be kept apart: `vonMir` tells whose bubble surrounds the quote and picks the colours, while
 * `a.von_mir` tells who wrote the quoted message and picks the name.
 */
import { StyleSheet, View } from 'react-native'
import { useBlase } from '@/shell/aussehen/useBlase'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import { useHier } from './hier'
import type { Traeger } from './inhalt/Inhalt'
import { inWorten } from './inhalt/inhalte'
import type { Zitiert } from './typen'

interface Props {
  a: Pick<Zitiert, 'von_mir' | 'name' | 'text' | 'weg'> & Traeger
  /** It stands in the member's own bubble. */
  vonMir: boolean
}

/** The message that another one answers. */
export function Zitat({ a, vonMir }: Props) {
  // A deleted message is announced as such without looking at its content. If the words come out
  // empty, the name stands alone.
  const inhalt = a.weg ? t('gc.geloescht', 'Nachricht gelöscht') : inWorten(a)
  const farben = useBlase(vonMir)
  // Stands in for the name only when `a.name` is null or undefined.
  const { anderer } = useHier()
  return (
    <View style={[stil.zitat, { borderLeftColor: farben.zeichen, backgroundColor: farben.abgesetzt }]}>
      <Schrift art="neben" staerke={700} numberOfLines={1} farbe={vonMir ? farben.schrift : 'korall'}>
        {a.von_mir ? t('gc.du', 'Du') : (a.name ?? anderer)}
      </Schrift>
      {inhalt ? (
        <Schrift art="neben" numberOfLines={2} farbe={farben.neben}>
          {inhalt}
        </Schrift>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  zitat: {
    paddingHorizontal: ABSTAND.s,
    paddingVertical: ABSTAND.xs,
    borderLeftWidth: 4,
    borderRadius: R.klein,
  },
})
