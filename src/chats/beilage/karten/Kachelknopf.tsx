import { StyleSheet } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, TIPP } from '@/shell/masse'
import { F } from '@/shell/thema'

interface Props {
  text: string
  vonMir: boolean
  laeuft: boolean
  onPress: () => void
}

/** The one thing that a card lets the member do. */
export const Kachelknopf = ({ text, vonMir, laeuft, onPress }: Props) => (
  <Tippflaeche
    role="button"
    aria-busy={laeuft}
    disabled={laeuft}
    onPress={onPress}
    style={[stil.knopf, { borderTopColor: vonMir ? 'rgba(255,255,255,.25)' : F.linie }]}
  >
    <Schrift staerke={700} farbe={vonMir ? '#ffffff' : 'milch'}>
      {text}
    </Schrift>
  </Tippflaeche>
)

const stil = StyleSheet.create({
  knopf: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: TIPP,
    paddingHorizontal: ABSTAND.m,
    borderTopWidth: 1,
  },
})
