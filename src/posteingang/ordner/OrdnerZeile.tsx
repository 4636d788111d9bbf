import { Pressable, StyleSheet, View } from 'react-native'
import { useEinfach } from '@/shell/einfach/einfach'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

interface Props {
  icon: IconName
  titel: string
  /** So many chats lie there, and so many of them wait to be read. */
  anzahl: number
  ungelesen?: number
  onPress: () => void
}

/** The way to chats that lie apart, above those in the list. */
export function OrdnerZeile({ icon, titel, anzahl, ungelesen, onPress }: Props) {
  const width = useEinfach() ? 64 : 56
  return (
    <Pressable
      role="button"
      aria-label={`${titel}, ${ungelesen ? t('pe.ungelesen_n', '{n} ungelesen', { n: ungelesen }) : anzahl}`}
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
        {ungelesen || anzahl}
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
