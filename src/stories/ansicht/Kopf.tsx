import { Animated, StyleSheet, View } from 'react-native'
import type { Bilduhr } from '@/media/vollbild/bilduhr'
import { MIT_TASTEN } from '@/platform/eingabe/tasten'
import { Rund } from '@/shell/kit/bild/Rund'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { tagText, vor } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import type { Story } from '../typen'
import { laeuftNoch } from './ablauf'

interface Props {
  eigene: boolean
  name?: string
  stories: readonly Story[]
  stelle: number
  uhr: Bilduhr
  gehalten?: 'finger' | 'taste'
  onHalten: () => void
  onMehr: () => void
  onZu: () => void
}

/** How far the stories are, and whose they are. */
export function Kopf({ eigene, name = '', stories, stelle, uhr, gehalten, onHalten, onMehr, onZu }: Props) {
  const story = stories[stelle]
  return (
    <>
      <View aria-hidden style={[stil.balken, { gap: Math.min(3, 60 / stories.length) }]}>
        {stories.map(({ id }, i) => (
          <View key={id} style={stil.spur}>
            {i < stelle && <View style={stil.voll} />}
            {i === stelle && (
              <Animated.View style={[stil.voll, stil.laeuft, { transform: [{ scaleX: uhr.anteil }] }]} />
            )}
          </View>
        ))}
      </View>
      <View style={[stil.kopf, gehalten === 'finger' && stil.blass]}>
        {eigene ? (
          <View style={stil.marke}>
            <Schrift farbe="#ffffff">★</Schrift>
          </View>
        ) : (
          <Rund name={name} groesse={38} />
        )}
        <View style={stil.worte}>
          <Schrift staerke={700} farbe="#ffffff" numberOfLines={1}>
            {eigene ? t('wa.mein_status', 'Mein Status') : name}
          </Schrift>
          {story && (
            <Schrift art="klein" farbe="#e4dbea">
              {laeuftNoch(story) ? vor(story.created_at) : tagText(story.created_at)}
            </Schrift>
          )}
        </View>
        {story && MIT_TASTEN && (
          <Rundknopf
            aufBild
            icon={gehalten ? 'play' : 'pause'}
            label={gehalten ? t('story.weiter', 'Weiterlaufen lassen') : t('story.anhalten', 'Anhalten')}
            onPress={onHalten}
          />
        )}
        {story && (
          <Rundknopf aufBild icon="ellipsis-horizontal" label={t('ent.mehr', 'Mehr')} onPress={onMehr} />
        )}
        <Rundknopf aufBild icon="close" label={t('g.schliessen', 'Schliessen')} onPress={onZu} />
      </View>
    </>
  )
}

const stil = StyleSheet.create({
  balken: { flexDirection: 'row', paddingHorizontal: ABSTAND.s, paddingTop: ABSTAND.s },
  spur: { flex: 1, height: 3, borderRadius: 2, overflow: 'hidden', backgroundColor: 'rgba(255,255,255,.3)' },
  voll: { flex: 1, backgroundColor: '#fff' },
  laeuft: { transformOrigin: 'left' },
  kopf: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, padding: ABSTAND.s },
  blass: { opacity: 0.3 },
  marke: {
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,.18)',
  },
  worte: { flex: 1 },
})
