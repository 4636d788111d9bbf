import { StyleSheet } from 'react-native'
import { Rund } from '@/shell/kit/bild/Rund'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { R } from '@/shell/thema'
import type { Kartenfreund } from '../typen'

interface Props {
  freunde: readonly Kartenfreund[]
  onWahl: (wer: Kartenfreund) => void
}

/** Lies over the map's lower edge: whoever is out of sight is one tap away. */
export const Freundeleiste = ({ freunde, onWahl }: Props) => (
  <Rollreihe contentContainerStyle={stil.reihe}>
    {freunde.map((wer) => (
      <Tippflaeche
        key={wer.user_id}
        role="button"
        aria-label={wer.name}
        onPress={() => onWahl(wer)}
        style={stil.chip}
      >
        <Rund name={wer.name} uid={wer.user_id} foto={wer.foto} groesse={38} />
        <Schrift art="neben" staerke={700} farbe="#ffffff" numberOfLines={1} style={stil.name}>
          {wer.name.split(' ')[0]}
        </Schrift>
      </Tippflaeche>
    ))}
  </Rollreihe>
)

const stil = StyleSheet.create({
  reihe: { gap: ABSTAND.s, paddingHorizontal: ABSTAND.m },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    padding: 2,
    paddingRight: ABSTAND.m,
    borderRadius: R.pille,
    backgroundColor: 'rgba(22,10,28,.86)',
  },
  name: { maxWidth: 90 },
})
