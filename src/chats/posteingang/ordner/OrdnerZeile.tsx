/*
 * Draws the row that leads to a group of chats kept apart from the list, with an icon, a title and
 * one number. The number tells how many of its chats stand out, or, if none does, how many there
 * are; colour, weight and label show which of the two it is.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { useEinfach } from '@/shell/einfach/einfach'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { ChatZeile } from '../../typen'
import { istBetont } from '../istBetont'

interface Props {
  icon: IconName
  titel: string
  /** What lies there. */
  zeilen: readonly ChatZeile[]
  onPress: () => void
}

/** The way to chats that lie apart, above those in the list. */
export function OrdnerZeile({ icon, titel, zeilen, onPress }: Props) {
  // Counts chats, not messages: one with 5 unread adds at most 1. At 0 the `||` below falls
  // through to the total.
  const ungelesen = zeilen.filter(istBetont).length
  // The same widths as the pictures in `ChatsZeile`, with the icon centred in them.
  const width = useEinfach() ? 64 : 56
  return (
    <Pressable
      role="button"
      aria-label={`${titel}, ${ungelesen ? t('pe.ungelesen_n', '{n} ungelesen', { n: ungelesen }) : zeilen.length}`}
      onPress={onPress}
      style={({ pressed }) => [stil.zeile, pressed && { backgroundColor: F.pflaume }]}
    >
      <View style={[stil.bild, { width }]}>
        <Icon name={icon} size={22} color={F.nebel} />
      </View>
      <Schrift staerke={700} style={stil.titel}>
        {titel}
      </Schrift>
      <Schrift art="neben" staerke={ungelesen ? 800 : 400} farbe={ungelesen ? 'korall' : 'nebel'}>
        {ungelesen || zeilen.length}
      </Schrift>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    minHeight: 52,
    paddingHorizontal: RAND,
  },
  bild: { alignItems: 'center' },
  titel: { flex: 1 },
})
