import { StyleSheet, View } from 'react-native'
import { Hinweis } from '@/shell/kit/Hinweis'
import type { IconName } from '@/shell/kit/Icon'
import { Knopf } from '@/shell/kit/Knopf'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { nachgeladen } from '@/shell/nachgeladen'
import { t } from '@/shell/texte'
import { bildadresse } from '../bildadresse'
import type { Partner } from '../typen'
import { useOeffnen } from './useOeffnen'

const BetriebVideo = nachgeladen(async () => (await import('./BetriebVideo')).BetriebVideo)

const ARTEN: Record<string, () => [titel: string, icon: IconName]> = {
  website: () => [t('abu.website', 'Website'), 'globe-outline'],
  instagram: () => ['Instagram', 'logo-instagram'],
  speisekarte: () => [t('abu.speisekarte', 'Speisekarte'), 'restaurant'],
}

/** The ways to a business elsewhere, and its films. */
export function Links({ partner }: { partner: Partner }) {
  const { website, links = [], videos = [] } = partner
  const { oeffnen, fehler } = useOeffnen()
  const knoepfe = links.filter(({ art }) => art !== 'buchung')

  return (
    <>
      {website && !links.some(({ art }) => art === 'website') ? (
        <Textknopf titel={website.replace(/^https?:\/\//, '')} onPress={() => oeffnen(website)} />
      ) : null}
      {knoepfe.length ? (
        <View style={stil.reihe}>
          {knoepfe.map(({ art, url }) => {
            const [titel, icon] = ARTEN[art]?.() ?? [art, 'globe-outline' as const]
            return <Knopf key={url} leise klein titel={titel} icon={icon} onPress={() => oeffnen(url)} />
          })}
        </View>
      ) : null}
      {videos.length ? (
        <Rollreihe contentContainerStyle={stil.filme}>
          {videos.map(({ id, url }) => (
            <BetriebVideo key={id} uri={bildadresse(url)} />
          ))}
        </Rollreihe>
      ) : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  filme: { gap: ABSTAND.m },
})
