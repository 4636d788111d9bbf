import { StyleSheet, View } from 'react-native'
import type { ChatZeile } from '@/chats/zeile/typen'
import { Schrift } from '@/shell/kit/Schrift'
import { hoechstens } from '@/shell/schreibweise/hoechstens'
import { F, R } from '@/shell/thema'

/** How much waits in a conversation, or that the member marked it; grey while it is muted. */
export function Ungelesen({
  ungelesen,
  markiert,
  stumm,
}: Pick<ChatZeile, 'ungelesen' | 'markiert' | 'stumm'>) {
  const backgroundColor = stumm ? F.pflaumeHell : F.korall
  if (!ungelesen) return markiert ? <View style={[stil.punkt, { backgroundColor }]} /> : null
  return (
    <View style={[stil.schild, { backgroundColor }]}>
      <Schrift art="klein" staerke={800} farbe={stumm ? 'nebel' : '#fff'} style={stil.zahl}>
        {hoechstens(99, ungelesen)}
      </Schrift>
    </View>
  )
}

const stil = StyleSheet.create({
  schild: {
    minWidth: 22,
    minHeight: 22,
    paddingHorizontal: 6,
    borderRadius: R.pille,
    justifyContent: 'center',
  },
  zahl: { textAlign: 'center' },
  punkt: { width: 14, height: 14, borderRadius: 7 },
})
