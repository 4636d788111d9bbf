import { StyleSheet } from 'react-native'
import { useBlase } from '@/shell/aussehen/useBlase'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, TIPP } from '@/shell/masse'

interface Props {
  text: string
  vonMir: boolean
  laeuft: boolean
  onPress: () => void
}

/** The one thing that a card lets the member do. */
export function Kachelknopf({ text, vonMir, laeuft, onPress }: Props) {
  const { linie, schrift } = useBlase(vonMir)
  return (
    <Tippflaeche
      role="button"
      aria-busy={laeuft}
      disabled={laeuft}
      onPress={onPress}
      style={[stil.knopf, { borderTopColor: linie }]}
    >
      <Schrift staerke={700} farbe={schrift}>
        {text}
      </Schrift>
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  knopf: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: TIPP,
    paddingHorizontal: ABSTAND.m,
    borderTopWidth: 1,
  },
})
