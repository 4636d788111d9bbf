import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Schritt } from './schritte'

/** Every step, also those that are done: each can be gone through again. */
export function Schrittliste({ schritte }: { schritte: readonly Schritt[] }) {
  const gehen = useGehen()
  return (
    <Karte style={stil.karte}>
      {schritte.map(({ key, titel, fertig, ziel }) => (
        <Pressable
          key={key}
          role="button"
          aria-label={fertig ? `${titel}, ${t('g.erledigt', 'erledigt')}` : titel}
          onPress={() => gehen(ziel)}
          style={({ pressed }) => [stil.zeile, pressed && { opacity: 0.7 }]}
        >
          <Icon
            name={fertig ? 'checkmark-circle' : 'ellipse-outline'}
            size={22}
            color={fertig ? F.minzeText : F.nebel}
          />
          <View style={stil.worte}>
            <Schrift farbe={fertig ? 'nebel' : 'milch'} style={fertig && stil.fertig}>
              {titel}
            </Schrift>
          </View>
          <Icon name="chevron-forward" size={18} color={F.nebel} />
        </Pressable>
      ))}
    </Karte>
  )
}

const stil = StyleSheet.create({
  karte: { gap: 0, paddingVertical: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, minHeight: TIPP + 4 },
  worte: { flex: 1 },
  fertig: { textDecorationLine: 'line-through' },
})
