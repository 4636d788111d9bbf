import { Pressable, StyleSheet, View } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { F, R } from '@/shell/thema'

interface Eine {
  id: string
  label: string
  /** It is the one shown. */
  jetzt?: boolean
}

interface Props {
  titel: string
  figuren: readonly Eine[]
  aus: boolean
  onWahl: (id: string) => void
}

/** Earlier figures, each a tap away. */
export const Figuren = ({ titel, figuren, aus, onWahl }: Props) => (
  <View style={stil.block}>
    <Schrift role="heading" aria-level={3} staerke={700}>
      {titel}
    </Schrift>
    <Rollreihe contentContainerStyle={stil.reihe}>
      {figuren.map(({ id, label, jetzt }) => (
        <Pressable
          key={id}
          role="button"
          aria-label={label}
          disabled={jetzt || aus}
          onPress={() => onWahl(id)}
          style={[stil.klein, { borderColor: jetzt ? F.korall : F.linie }]}
        >
          <Figur id={id} seite={72} />
        </Pressable>
      ))}
    </Rollreihe>
  </View>
)

export const GrosseFigur = ({ id, text }: { id: string; text: string }) => (
  <View style={stil.gross}>
    <Figur id={id} seite={140} />
    <Schrift art="klein" farbe="nebel">
      {text}
    </Schrift>
  </View>
)

function Figur({ id, seite }: { id: string; seite: number }) {
  const { token, me } = useKonto()
  return (
    <Schutzbild
      ganz
      quelle={bildQuelle(pfad`/profile/${me?.id ?? ''}/avatar/${id}`, token)}
      style={{ width: seite, height: seite }}
    />
  )
}

const stil = StyleSheet.create({
  block: { gap: ABSTAND.s },
  reihe: { gap: ABSTAND.s },
  klein: { borderWidth: 2, borderRadius: R.mittel, overflow: 'hidden' },
  gross: { alignItems: 'center', gap: ABSTAND.xs },
})
