import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

interface Props {
  /** What is chosen inside, which the line tells while it is folded. */
  text: string
  /** What glows inside, in words. */
  leuchtet?: string
  offen: boolean
  onPress: () => void
  /** All that stands above the cards, in its order. What joins it needs no room of the person's. */
  children: ReactNode
}

/** One line above the cards. It unfolds in place: the card below gives way, and its buttons stay where they are. */
export function Faltung({ text, leuchtet, offen, onPress, children }: Props) {
  return (
    <>
      <Tippflaeche
        role="button"
        aria-label={[`${t('ent.filter', 'Filter')}: ${text}`, leuchtet].filter(Boolean).join(', ')}
        aria-expanded={offen}
        onPress={onPress}
        style={({ pressed }) => [
          stil.zeile,
          { backgroundColor: pressed ? F.pflaumeHell : F.pflaume, borderColor: F.linie },
        ]}
      >
        <Icon name="options-outline" size={18} color={F.nebel} />
        <Schrift art="neben" staerke={600} numberOfLines={1} style={stil.text}>
          {text}
        </Schrift>
        {leuchtet && !offen && (
          <View style={stil.ring}>
            <Farbverlauf />
            <View style={[stil.mitte, { backgroundColor: F.pflaume }]} />
          </View>
        )}
        <Icon name={offen ? 'chevron-up' : 'chevron-down'} size={18} color={F.nebel} />
      </Tippflaeche>
      {offen && (
        <ScrollView style={stil.raum}>
          <View style={stil.inhalt}>{children}</View>
        </ScrollView>
      )}
    </>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    minHeight: TIPP,
    marginHorizontal: RAND,
    paddingHorizontal: ABSTAND.l,
    borderWidth: 1,
    borderRadius: R.pille,
  },
  text: { flex: 1 },
  ring: { width: 20, height: 20, padding: 3 },
  mitte: { flex: 1, borderRadius: R.pille },
  raum: { flexGrow: 0, flexShrink: 0, maxHeight: '40%' },
  inhalt: { gap: ABSTAND.s, paddingVertical: ABSTAND.xs },
})
