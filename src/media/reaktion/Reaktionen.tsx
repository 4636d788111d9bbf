import { StyleSheet, View } from 'react-native'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { F, R } from '@/shell/thema'
import type { Reaktion } from '../typen'
import { ReaktionZeichen } from './ReaktionZeichen'

interface Props {
  liste: readonly Reaktion[]
  /** Under the member's own message. */
  rechts?: boolean
  /** Without it they are only to be seen. */
  onTipp?: (emoji: string) => void
}

/** The reactions to a message, as chips that lap over the lower edge of its bubble. */
export function Reaktionen({ liste, rechts, onTipp }: Props) {
  return (
    <View style={[stil.reihe, { justifyContent: rechts ? 'flex-end' : 'flex-start' }]}>
      {liste.map(({ emoji, n, meine }) => (
        <Wahl
          key={emoji}
          an={meine}
          disabled={!onTipp}
          onPress={() => onTipp?.(emoji)}
          style={[
            stil.chip,
            meine
              ? { backgroundColor: F.pflaumeHell, borderColor: F.korall }
              : { backgroundColor: F.pflaume, borderColor: F.linie },
          ]}
        >
          <ReaktionZeichen e={emoji} groesse={14} />
          {n > 1 && (
            <Schrift art="klein" staerke={600}>
              {n}
            </Schrift>
          )}
        </Wahl>
      ))}
    </View>
  )
}

const stil = StyleSheet.create({
  reihe: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: ABSTAND.s,
    marginTop: -ABSTAND.xs,
    paddingHorizontal: ABSTAND.s,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.xs,
    minHeight: 26,
    paddingHorizontal: ABSTAND.s,
    borderRadius: R.pille,
    borderWidth: 1,
  },
})
