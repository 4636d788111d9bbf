import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Linkkarte } from '@/platform/Linkkarte'
import { useBlase } from '@/shell/aussehen/useBlase'
import { webadresse } from '@/shell/daten/adresse'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { F, R } from '@/shell/thema'

interface Props {
  symbol?: string
  titel: string
  unter?: string
  vonMir: boolean
  /** The page to which the card leads. */
  karte?: string
  onLongPress?: () => void
  /** Below the words, such as a button. */
  children?: ReactNode
}

/** What a message holds beside its words, as a card on its bubble. */
export function Kachel({ symbol, titel, unter, vonMir, karte, onLongPress, children }: Props) {
  const farben = useBlase(vonMir)
  const inhalt = (
    <>
      {symbol ? (
        <Schrift aria-hidden groesse={26} numberOfLines={1} style={stil.symbol}>
          {symbol}
        </Schrift>
      ) : null}
      <View style={stil.worte}>
        <Schrift staerke={700} farbe={farben.schrift}>
          {titel}
        </Schrift>
        {unter ? (
          <Schrift art="neben" farbe={farben.neben}>
            {unter}
          </Schrift>
        ) : null}
      </View>
    </>
  )
  return (
    <View style={[stil.kachel, { backgroundColor: vonMir ? farben.abgesetzt : F.nacht }]}>
      {karte ? (
        <Linkkarte ziel={webadresse(karte)} onLongPress={onLongPress} style={stil.reihe}>
          {inhalt}
        </Linkkarte>
      ) : (
        <View style={stil.reihe}>{inhalt}</View>
      )}
      {children}
    </View>
  )
}

/** What is gone, in a line. */
export const Fort = ({ vonMir, text }: { vonMir: boolean; text: string }) => (
  <Schrift farbe={useBlase(vonMir).neben} style={stil.fort}>
    {text}
  </Schrift>
)

const stil = StyleSheet.create({
  kachel: { minWidth: 220, borderRadius: R.klein },
  reihe: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, padding: ABSTAND.m },
  symbol: { flexShrink: 0 },
  worte: { flexShrink: 1, gap: 2 },
  fort: { fontStyle: 'italic' },
})
