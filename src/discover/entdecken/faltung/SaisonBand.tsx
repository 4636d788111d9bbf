import { StyleSheet, View } from 'react-native'
import { useSaison } from '@/media/kreativ/kreativ'
import { Bewegt, type Lauf } from '@/platform/bewegung/Bewegt'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { useNach } from '@/shell/useNach'
import { useStill } from '@/shell/useStill'

/** The season's greeting. */
export function SaisonBand() {
  const { an, farben, gruss, vorschau_text } = useSaison()
  if (!an || !farben || !gruss) return null
  return (
    <View accessible style={[stil.band, { borderColor: `${farben.a}88` }]}>
      <Punkt farbe={farben.a} />
      <Schrift art="neben" staerke={700} numberOfLines={2} style={stil.gruss}>
        {gruss}
      </Schrift>
      {vorschau_text ? (
        <Schrift art="klein" staerke={800} style={stil.marke}>
          {vorschau_text}
        </Schrift>
      ) : null}
      <View style={[stil.linie, { backgroundColor: farben.b }]} />
    </View>
  )
}

const PULS: Lauf = { ms: 3200, weich: true, spuren: { opacity: { bei: [0, 0.5, 1], wert: [1, 0.35, 1] } } }
const PULSE = 9

/** Beats for a while, and then rests. */
function Punkt({ farbe }: { farbe: string }) {
  const still = useStill()
  const ruht = useNach(still ? 0 : (PULSE * PULS.ms) / 1000)
  return (
    <Bewegt lauf={still || ruht ? undefined : PULS}>
      <View style={[stil.punkt, { backgroundColor: farbe, boxShadow: `0 0 8px ${farbe}` }]} />
    </Bewegt>
  )
}

const stil = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    marginHorizontal: RAND,
    paddingVertical: 6,
    paddingHorizontal: ABSTAND.m,
    borderWidth: 1,
    borderRadius: 14,
    overflow: 'hidden',
  },
  punkt: { width: 10, height: 10, borderRadius: 5 },
  gruss: { flex: 1 },
  marke: { textTransform: 'uppercase', opacity: 0.8 },
  linie: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2, opacity: 0.55 },
})
