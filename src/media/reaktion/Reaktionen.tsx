import { StyleSheet, Text, View } from 'react-native'
import type { Reaktion } from '@/chats/typen'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { F, R } from '@/shell/thema'
import { ReaktionZeichen } from './ReaktionZeichen'

interface Props {
  liste?: readonly Reaktion[]
  /** Under the member's own message. */
  rechts?: boolean
  onTipp: (emoji: string) => void
}

/** The reactions to a message, as chips that lap over the lower edge of its bubble. */
export function Reaktionen({ liste, rechts, onTipp }: Props) {
  if (!liste?.length) return null
  return (
    <View style={[stil.reihe, { justifyContent: rechts ? 'flex-end' : 'flex-start' }]}>
      {liste.map(({ emoji, n, meine }) => (
        <Wahl
          key={emoji}
          an={meine}
          hitSlop={8}
          onPress={() => onTipp(emoji)}
          style={[
            stil.chip,
            meine
              ? { backgroundColor: F.pflaumeHell, borderColor: F.korall }
              : { backgroundColor: F.pflaume, borderColor: F.linie },
          ]}
        >
          <ReaktionZeichen e={emoji} groesse={14} />
          {n > 1 && <Text style={[stil.zahl, { color: F.milch }]}>{n}</Text>}
        </Wahl>
      ))}
    </View>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: -8, paddingHorizontal: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 26,
    paddingHorizontal: 8,
    borderRadius: R.pille,
    borderWidth: 1,
  },
  zahl: { fontSize: 12, fontWeight: '600' },
})
