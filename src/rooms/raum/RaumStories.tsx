import { StyleSheet, View } from 'react-native'
import { useDaten } from '@/shell/daten/useDaten'
import { Knopf } from '@/shell/kit/Knopf'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Schrift } from '@/shell/kit/Schrift'
import { RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Publikum, RingEintrag } from '@/stories/typen'
import { zuStory } from '@/stories/zuStory'

interface Props {
  raum: string
  kunde: boolean
}

/** Stories of those whom the member knows, and the way to one for this room. */
export function RaumStories({ raum, kunde }: Props) {
  const gehen = useGehen()
  const { daten: ring = [] } = useDaten<RingEintrag[]>('/stories/ring')
  const sicht: Publikum = `raum:${raum}`
  return (
    <>
      <Knopf
        titel={kunde ? t('ui.story_machen', 'Story machen') : t('ui.story_raum', 'Story für diesen Raum')}
        onPress={() => gehen(kunde ? '/story-neu' : { pathname: '/story-neu', params: { sicht } })}
      />
      <Schrift art="neben" farbe="nebel">
        {kunde
          ? t(
              'ui.story_kunde_hinweis',
              'Stories gehen an «meine Räume» — eine Story nur für einen eigenen Raum kommt später.',
            )
          : t(
              'ui.story_raum_hinweis',
              'Eine Story für diesen Raum sehen nur Leute, die selbst im Raum sind.',
            )}
      </Schrift>
      {/* Rows reach the edges, which cards keep. */}
      <View style={stil.zeilen}>
        {ring.map(({ user_id, name, ungesehen, anzahl, stumm }) => (
          <Listenzeile
            key={user_id}
            bild={(groesse) => (
              <View
                style={[
                  stil.kreis,
                  { width: groesse, height: groesse, borderRadius: groesse / 2 },
                  { backgroundColor: F.pflaumeHell, borderColor: ungesehen ? F.korall : F.linie },
                ]}
              >
                <Schrift aria-hidden art="blatt">
                  {[...name][0]?.toUpperCase() ?? '?'}
                </Schrift>
              </View>
            )}
            name={name}
            neu={ungesehen > 0}
            rechts={<Schrift farbe="nebel">{anzahl}</Schrift>}
            onPress={() =>
              gehen(
                zuStory(
                  { user_id, name },
                  ring.filter((einer) => einer.stumm === stumm),
                ),
              )
            }
          />
        ))}
      </View>
    </>
  )
}

const stil = StyleSheet.create({
  zeilen: { marginHorizontal: -RAND },
  kreis: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
})
