import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Rund } from '@/shell/kit/bild/Rund'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Person } from '@/shell/typen'
import { useGehen } from '@/shell/useGehen'

interface Props {
  person: Person
  unter?: string
  /** Whom the member came here for. */
  gemerkt?: boolean
  /** Waits for the member. */
  neu?: boolean
  /** Opens something else than the person's own screen. */
  onPress?: () => void
  /** What can be done with them. */
  children: ReactNode
}

/** A person within a card, and below them what the member can do. */
export function PersonZeile({ person, unter, gemerkt, neu, onPress, children }: Props) {
  const { user_id, name, foto } = person
  const gehen = useGehen()
  return (
    <View style={[stil.zeile, { borderColor: gemerkt ? F.korall : 'transparent' }]}>
      {neu && !gemerkt ? <View style={[stil.neu, { backgroundColor: F.korall }]} /> : null}
      <View style={stil.kopf}>
        {/* Behind the words, of which it says more than they do. */}
        <Pressable
          role="button"
          aria-label={[t('pb.ansehen', '{name} ansehen', { name }), unter].filter(Boolean).join(', ')}
          onPress={onPress ?? (() => gehen({ pathname: '/kontakt/[id]', params: { id: user_id } }))}
          style={({ pressed }) => [stil.flaeche, pressed && { backgroundColor: F.pflaumeHell }]}
        />
        <View aria-hidden style={stil.person}>
          <Rund name={name} uid={user_id} foto={foto} groesse={46} />
          <View style={stil.worte}>
            <Schrift numberOfLines={1} staerke={600}>
              {name}
            </Schrift>
            {unter ? (
              <Schrift art="neben" farbe="nebel" numberOfLines={2}>
                {unter}
              </Schrift>
            ) : null}
          </View>
          <Icon name="chevron-forward" size={18} color={F.nebel} />
        </View>
      </View>
      <View style={stil.taten}>{children}</View>
    </View>
  )
}

const stil = StyleSheet.create({
  // The frame of who is meant lies outside the line on which all rows begin.
  zeile: {
    gap: ABSTAND.s,
    margin: -ABSTAND.s,
    padding: ABSTAND.s - 1,
    borderWidth: 1,
    borderRadius: R.mittel,
  },
  neu: { position: 'absolute', left: -4, top: 4, bottom: 4, width: 3, borderRadius: 2 },
  kopf: { minHeight: 46, justifyContent: 'center' },
  flaeche: { ...StyleSheet.absoluteFill, borderRadius: R.mittel },
  person: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, pointerEvents: 'none' },
  worte: { flex: 1, gap: 2 },
  taten: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.s },
})
