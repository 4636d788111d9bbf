import { StyleSheet, View } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import type { Kurzvideo, VideosVon } from './typen'

interface Props {
  von?: VideosVon
  onWahl: (video: Kurzvideo) => void
  onZu: () => void
}

/** All that somebody has posted. */
export function PersonVideos({ von, onWahl, onZu }: Props) {
  const { token } = useKonto()
  const videos = von?.videos ?? []
  return (
    <Blatt offen={von !== undefined} titel={von?.name} name={t('kv.titel', 'Videos')} onClose={onZu}>
      <Blattrolle contentContainerStyle={stil.inhalt}>
        {!videos.length && <Schrift farbe="nebel">{t('kv.keine_eigenen', 'Noch keine Videos.')}</Schrift>}
        <View style={stil.kacheln}>
          {videos.map((video) => (
            <Tippflaeche
              key={video.id}
              role="button"
              aria-label={video.text || t('kv.titel', 'Videos')}
              onPress={() => onWahl(video)}
            >
              <Schutzbild quelle={bildQuelle(video.vorschau, token)} style={stil.kachel} />
            </Tippflaeche>
          ))}
        </View>
      </Blattrolle>
    </Blatt>
  )
}

const stil = StyleSheet.create({
  inhalt: { paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  kacheln: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  kachel: { width: 96, height: 170, borderRadius: R.mittel, overflow: 'hidden' },
})
