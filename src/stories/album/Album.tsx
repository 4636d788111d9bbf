import { StyleSheet } from 'react-native'
import { ErstInSicht } from '@/platform/liste/ErstInSicht'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Karte } from '@/shell/kit/Karte'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { tagText } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { ganz } from '../ganz'
import { Kleinbild } from '../Kleinbild'
import type { Story } from '../typen'

interface Props {
  user: string
  name: string
}

/** The stories that somebody keeps on their profile, as far as they are for the member. */
export function Album({ user, name }: Props) {
  const { daten: stories = [] } = useDaten<Story[]>(pfad`/stories/album/${user}`)
  const gehen = useGehen()
  if (!stories.length) return null
  return (
    <Karte titel={t('mb.album', 'Album')} icon="star-outline">
      <Rollreihe contentContainerStyle={stil.reihe}>
        {stories.map(ganz).map(({ id, art, created_at, overlay: { textstatus, beschriftung } }) => (
          <Tippflaeche
            key={id}
            role="button"
            aria-label={[
              t('mb.ansehen', 'Ansehen'),
              textstatus?.text || beschriftung || tagText(created_at),
            ].join(': ')}
            onPress={() => gehen({ pathname: '/story/[user]', params: { user, name, album: id } })}
            style={stil.eine}
          >
            <ErstInSicht>
              <Kleinbild {...{ id, art, textstatus }} />
            </ErstInSicht>
          </Tippflaeche>
        ))}
      </Rollreihe>
    </Karte>
  )
}

const BREITE = 96

const stil = StyleSheet.create({
  reihe: { gap: ABSTAND.s },
  eine: { width: BREITE, height: (BREITE * 14) / 9 },
})
