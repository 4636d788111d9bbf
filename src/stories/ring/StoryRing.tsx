import type { Href } from 'expo-router'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useWartende } from '@/shell/ausgang/useWartende'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Icon } from '@/shell/kit/Icon'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Storyteil } from '../neu/entwurf'
import { erledigt, STORYS, standAller } from '../neu/unterwegs'
import type { RingEintrag } from '../typen'
import { zuStory } from '../zuStory'

interface Props {
  ring: readonly RingEintrag[]
  /** How many stories of the member's own run. */
  eigene: number
}

/** Whose stories there are to see; a glowing ring holds something new. */
export function StoryRing({ ring, eigene }: Props) {
  const gehen = useGehen()
  const unterwegs = useWartende<Storyteil>(STORYS)
  const stand = standAller(unterwegs)
  const zeigen = stand ? erledigt(unterwegs) : eigene > 0
  const ziel: Href = zeigen ? { pathname: '/story/[user]', params: { user: 'ich' } } : '/story-neu'
  return (
    <Rollreihe contentContainerStyle={stil.reihe}>
      <Einer
        name={t('ui.deine_story', 'Deine Story')}
        stand={stand?.[1]}
        neu={eigene > 0}
        hell
        onPress={() => gehen(ziel)}
      >
        {stand ? (
          <Schrift staerke={800}>{stand[0]}</Schrift>
        ) : (
          <Icon name={eigene ? 'person' : 'add'} size={26} color={F.milch} />
        )}
      </Einer>
      {ring.map(({ user_id, name, anzahl, ungesehen, stumm }) => (
        <Einer
          key={user_id}
          name={name}
          stand={t('wa.ring_teile', '{n} Status, {u} neu', { n: anzahl, u: ungesehen })}
          neu={ungesehen > 0}
          hell={ungesehen !== 0}
          onPress={() =>
            gehen(
              zuStory(
                { user_id, name },
                // Whoever is muted stands apart.
                ring.filter((einer) => einer.stumm === stumm),
              ),
            )
          }
        >
          <Schrift aria-hidden art="blatt">
            {[...name][0]?.toUpperCase() ?? '?'}
          </Schrift>
        </Einer>
      ))}
    </Rollreihe>
  )
}

interface EinerProps {
  name: string
  /** What the glow says, or what becomes of a story just posted, for the screen reader. */
  stand?: string
  neu: boolean
  hell: boolean
  onPress: () => void
  children: ReactNode
}

const Einer = ({ name, stand, neu, hell, onPress, children }: EinerProps) => (
  <Tippflaeche role="button" onPress={onPress} style={stil.einer}>
    <View
      role={stand ? 'img' : undefined}
      aria-label={stand}
      style={[stil.kreis, neu ? stil.ring : { borderWidth: 2, borderColor: F.linie }]}
    >
      {neu && <Farbverlauf />}
      <View style={[stil.innen, { backgroundColor: F.pflaume }]}>{children}</View>
    </View>
    <Schrift art="klein" farbe={hell ? 'milch' : 'nebel'} numberOfLines={1}>
      {name}
    </Schrift>
  </Tippflaeche>
)

const KREIS = 64

const stil = StyleSheet.create({
  reihe: { gap: ABSTAND.s, paddingHorizontal: RAND },
  einer: { width: 68, alignItems: 'center', gap: ABSTAND.xs },
  kreis: { width: KREIS, height: KREIS, borderRadius: KREIS / 2 },
  ring: { padding: 3 },
  innen: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: KREIS / 2 },
})
